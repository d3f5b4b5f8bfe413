import { Stack } from 'expo-router'

import { ScreenRoutes } from '@/app-core/routing/ScreenRoutes'
import { slideFromBottom } from '@/design-system/screen/stackOptions'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { SignedInOnly } from './SignedInOnly'

const openToAll = Object.values(ScreenRoutes).flatMap(({ isOpenToAll, path }) =>
  isOpenToAll ? path.replace('/modals/', '') : [],
)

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
