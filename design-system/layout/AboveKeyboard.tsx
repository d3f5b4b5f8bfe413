import { useEffect, useState } from 'react'
import { Keyboard, View, type KeyboardMetrics, type ViewProps } from 'react-native'

import { OsType, platformKind } from '@/device/platform-kind'

/** iPhones report the keyboard before it moves, so that the screen can move with it. */
const [showing, hiding] =
  platformKind === OsType.iOS
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

/** A floating keyboard has no height and takes no room. */
const topOf = (keyboard: KeyboardMetrics | undefined) =>
  keyboard && keyboard.height > 0 ? keyboard.screenY : Infinity

/** Reaches down to the phone's keyboard at most. Android no longer makes room for it by itself. */
export function AboveKeyboard({ style, onLayout, ...rest }: ViewProps) {
  const [lowerEdge, setLowerEdge] = useState(0)
  // It may have stayed open since the screen before.
  const [keyboardTop, setKeyboardTop] = useState(() => topOf(Keyboard.metrics()))

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener(showing, (event) => {
        Keyboard.scheduleLayoutAnimation(event)
        setKeyboardTop(topOf(event.endCoordinates))
      }),
      Keyboard.addListener(hiding, (event) => {
        Keyboard.scheduleLayoutAnimation(event)
        setKeyboardTop(Infinity)
      }),
    ]
    return () => subscriptions.forEach((subscription) => subscription.remove())
  }, [])

  return (
    <View
      {...rest}
      onLayout={(event) => {
        const { y, height } = event.nativeEvent.layout
        setLowerEdge(y + height)
        onLayout?.(event)
      }}
      style={[style, { paddingBottom: Math.max(0, lowerEdge - keyboardTop) }]}
    />
  )
}
