import { Stack } from 'expo-router'

import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AccessibilityFocusHelper } from '@/design-system/accessibility/AccessibilityFocusHelper'
import { slideFromBottom, slideFromRight, stackOptions } from '@/design-system/screen/stackOptions'

import { canSwipeBackFromSignIn } from './canSwipeBackFromSignIn'
import { SignedInOnly } from './SignedInOnly'

/** These show what belongs to an account. The map's own layout does the same for its screens. */
const accountGroups = ['menu', 'payments', 'trips', 'settings', 'announcements', 'onboarding']

/** The outermost stack: each group of screens opens in it in its own way. */
export function RootStack() {
  useRouterReadiness()
  return (
    <Stack
      screenOptions={{ ...stackOptions, statusBarStyle: 'dark' }}
      screenListeners={{
        transitionEnd({ data }) {
          if (!data.closing) AccessibilityFocusHelper.refocus()
        },
      }}
      screenLayout={({ route, children }) =>
        accountGroups.includes(route.name) ? <SignedInOnly>{children}</SignedInOnly> : children
      }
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
