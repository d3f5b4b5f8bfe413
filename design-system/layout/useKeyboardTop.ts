import { useEffect, useState } from 'react'
import { Keyboard, type KeyboardEvent, type KeyboardMetrics } from 'react-native'

import { OsType, platformKind } from '@/device/platform-kind'

/** iPhones report the keyboard before it moves, so that the screen can move with it. */
const [showing, hiding] =
  platformKind === OsType.iOS
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

/** A floating keyboard has no height and takes no room. */
const topOf = (keyboard: KeyboardMetrics | undefined) =>
  keyboard && keyboard.height > 0 ? keyboard.screenY : Infinity

/**
 * Where the phone's keyboard begins, in points from the top of the window; infinite without one.
 * `onMove` hears of a change before it is drawn.
 */
export function useKeyboardTop(onMove?: (event: KeyboardEvent) => void) {
  // It may have stayed open since the screen before.
  const [keyboardTop, setKeyboardTop] = useState(() => topOf(Keyboard.metrics()))
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(showing, (event) => {
        onMove?.(event)
        setKeyboardTop(topOf(event.endCoordinates))
      }),
      Keyboard.addListener(hiding, (event) => {
        onMove?.(event)
        setKeyboardTop(Infinity)
      }),
    ]
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [onMove])
  return keyboardTop
}
