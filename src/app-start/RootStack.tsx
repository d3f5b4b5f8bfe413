import { Stack } from 'expo-router'

import { findRouteArea, type RouteArea } from '@/app-core/routing/routeAreas'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AccessibilityFocusHelper } from '@/design-system/accessibility/AccessibilityFocusHelper'
import { slideFromBottom, slideFromRight, stackOptions } from '@/design-system/screen/stackOptions'

import { canSwipeBackFromSignIn } from './canSwipeBackFromSignIn'
import { OpenedFromInside } from './OpenedFromInside'
import { SignedInOnly } from './SignedInOnly'

/** Who may see an area's screens. The layouts of the map and the modals decide it for theirs. */
const guards: Partial<Record<RouteArea, typeof SignedInOnly>> = {
  signIn: OpenedFromInside,
  payments: SignedInOnly,
  account: SignedInOnly,
}

/** The outermost stack: each group of screens opens in it in its own way. */
export function RootStack() {
  useRouterReadiness()
  return (
    <Stack
      screenOptions={stackOptions}
      screenListeners={{
        transitionEnd({ data }) {
          if (!data.closing) AccessibilityFocusHelper.refocus()
        },
      }}
      screenLayout={({ route, children }) => {
        const area = findRouteArea(route.name)
        const Guard = area && guards[area]
        return Guard ? <Guard>{children}</Guard> : children
      }}
    >
      <Stack.Screen name="select-organization" />
      <Stack.Screen
        name="auth"
        options={({ route }) => ({ gestureEnabled: canSwipeBackFromSignIn(route.params) })}
      />
      <Stack.Screen name="(map)" />
      <Stack.Screen name="menu" options={slideFromBottom} />
      <Stack.Screen name="payments" options={slideFromRight} />
      <Stack.Screen name="trips" options={slideFromRight} />
      <Stack.Screen name="settings" options={slideFromRight} />
      <Stack.Screen name="modals" options={slideFromBottom} />
      <Stack.Screen name="announcements" options={slideFromBottom} />
      <Stack.Screen name="onboarding" options={slideFromBottom} />
    </Stack>
  )
}
