import type { FontFile } from '@/device/fonts/types'

/** The families that styles name. Each holds one weight, so a weight is chosen by its family. */
export const textFonts: readonly FontFile[] = [
  {
    family: 'Inter-400',
    file: require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  },
  { family: 'Inter-500', file: require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf') },
  {
    family: 'Inter-600',
    file: require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf'),
  },
  { family: 'Inter-700', file: require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf') },
  {
    family: 'DINCondensed-Bold',
    file: require('@expo-google-fonts/barlow-condensed/700Bold/BarlowCondensed_700Bold.ttf'),
  },
]
