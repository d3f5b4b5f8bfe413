import { Button, type ButtonProps } from './Button'
import { usePreservedFocus, type PreservedFocusProps } from '../pressables/usePreservedFocus'

export type FocusPreservedButtonProps = ButtonProps & PreservedFocusProps

/** A button that opens another screen and gets a screen reader's focus back on return. */
export function FocusPreservedButton({
  autoFocus,
  preserveFocus,
  ref,
  onPress,
  ...rest
}: FocusPreservedButtonProps) {
  const focus = usePreservedFocus({ autoFocus, preserveFocus, ref, onPress })
  return <Button {...rest} {...focus} />
}
