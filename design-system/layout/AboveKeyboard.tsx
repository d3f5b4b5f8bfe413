import { useState } from 'react'
import { Keyboard, View, type KeyboardEvent, type ViewProps } from 'react-native'

import { useKeyboardTop } from './useKeyboardTop'

const moveAlong = (event: KeyboardEvent) => Keyboard.scheduleLayoutAnimation(event)

/** Reaches down to the phone's keyboard at most. Android no longer makes room for it by itself. */
export function AboveKeyboard({ style, onLayout, ...rest }: ViewProps) {
  const [lowerEdge, setLowerEdge] = useState(0)
  const keyboardTop = useKeyboardTop(moveAlong)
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
