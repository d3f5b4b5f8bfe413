import { useImperativeHandle, useRef, type Ref } from 'react'
import type { GestureResponderEvent, View } from 'react-native'

import { AccessibilityFocusHelper } from '../accessibility/AccessibilityFocusHelper'
import { useDefaultFocus } from '../accessibility/useDefaultFocus'

export type PreservedFocusProps = {
  ref?: Ref<View>
  /** Whether a screen reader starts on this element when the screen opens. */
  autoFocus?: boolean
  /** Whether focus comes back here when the rider returns to the screen. */
  preserveFocus?: boolean
  onPress?: ((event: GestureResponderEvent) => void) | null
}

/** Gives a pressable the memory that brings a screen reader's focus back to it. */
export function usePreservedFocus({
  ref,
  autoFocus = false,
  preserveFocus = true,
  onPress,
}: PreservedFocusProps) {
  const element = useRef<View>(null)
  useImperativeHandle(ref, () => element.current as View)

  useDefaultFocus(element, autoFocus)

  const press = (event: GestureResponderEvent) => {
    // Before the handler, which may open another screen.
    if (preserveFocus) AccessibilityFocusHelper.setFocus(element)
    onPress?.(event)
  }
  return { ref: element, onPress: onPress ? press : undefined }
}
