import { Stack } from 'expo-router'

import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AccessibilityFocusHelper } from '@/design-system/accessibility/AccessibilityFocusHelper'
import { slideFromBottom, slideFromRight, stackOptions } from '@/design-system/screen/stackOptions'

import { canSwipeBackFromSignIn } from './canSwipeBackFromSignIn'
import { OpenedFromInside } from './OpenedFromInside'
import { SignedInOnly } from './SignedInOnly'

/** Who may see a group of screens. The map's own layout decides it for the map's. */
const guards: Record<string, typeof SignedInOnly> = {
  'select-organization': OpenedFromInside,
  auth: OpenedFromInside,
  menu: SignedInOnly,
  payments: SignedInOnly,
  trips: SignedInOnly,
  settings: SignedInOnly,
  announcements: SignedInOnly,
  onboarding: SignedInOnly,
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
        const Guard = guards[route.name]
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
