import { Stack } from 'expo-router'

import { slideFromBottom } from '@/design-system/screen/stackOptions'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

const onPrimaryBackground = {
  contentStyle: { backgroundColor: ThemeColors.backgroundPrimary },
}

export default function ModalsLayout() {
  return (
    <Stack screenOptions={slideFromBottom}>
      <Stack.Screen name="trip-navigator/[type]/[id]/details" options={onPrimaryBackground} />
      <Stack.Screen name="trips/[type]/[id]/cancel" options={onPrimaryBackground} />
    </Stack>
  )
}
