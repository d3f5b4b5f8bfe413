import { HapticPressable, type HapticPressableProps } from './HapticPressable'
import { usePreservedFocus, type PreservedFocusProps } from './usePreservedFocus'

export type FocusPreservedHapticPressableProps = HapticPressableProps & PreservedFocusProps

/** The app's standard touch target: it gets a screen reader's focus back on return. */
export function FocusPreservedHapticPressable({
  autoFocus,
  preserveFocus,
  ref,
  onPress,
  ...rest
}: FocusPreservedHapticPressableProps) {
  const focus = usePreservedFocus({ autoFocus, preserveFocus, ref, onPress })
  return <HapticPressable {...rest} {...focus} />
}
