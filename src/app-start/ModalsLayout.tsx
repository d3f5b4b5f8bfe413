import { Stack } from 'expo-router'

import { slideFromBottom } from '@/design-system/screen/stackOptions'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { SignedInOnly } from './SignedInOnly'

/** Forms and links of the sign-in open these; the others show what belongs to an account. */
const openToAll = ['address', 'date-time', 'webview']

const onPrimaryBackground = {
  contentStyle: { backgroundColor: ThemeColors.backgroundPrimary },
}

export const ModalsLayout = () => (
  <Stack
    screenOptions={slideFromBottom}
    screenLayout={({ route, children }) =>
      openToAll.includes(route.name) ? children : <SignedInOnly>{children}</SignedInOnly>
    }
  >
    <Stack.Screen name="trip-navigator/[type]/[id]/details" options={onPrimaryBackground} />
    <Stack.Screen name="trips/[type]/[id]/cancel" options={onPrimaryBackground} />
  </Stack>
)
