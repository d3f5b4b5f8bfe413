import { observer } from 'mobx-react-lite'
import { View, type ViewProps } from 'react-native'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useAccessibilityDelay } from '@/design-system/accessibility/useAccessibilityDelay'

type Props = ViewProps & { delay?: number }

/**
 * Keeps its content from catching a screen reader's focus before the screen's own start has it. Only
 * for signed-in riders.
 */
export const DelayedScreenReaderView = observer(function DelayedScreenReaderView({
  delay = 2000,
  ...rest
}: Props) {
  const isSettled = useAccessibilityDelay({ delay })
  if (!AuthenticatorHelper.rider || !AuthenticatorHelper.userOrgToken) return null
  return (
    <View
      {...rest}
      aria-hidden={!isSettled}
      importantForAccessibility={isSettled ? 'auto' : 'no-hide-descendants'}
    />
  )
})
