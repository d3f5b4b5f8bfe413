import { createContext, useContext } from 'react'
import { View, type ViewProps } from 'react-native'

export const SeenWholeContext = createContext<(height: number) => void>(() => undefined)

/** A part of a step's content that must never be cut when the sheet opens, such as the first option. */
export function SeenWhole(props: ViewProps) {
  const report = useContext(SeenWholeContext)
  return (
    <View {...props} onLayout={({ nativeEvent: { layout } }) => report(layout.y + layout.height)} />
  )
}
