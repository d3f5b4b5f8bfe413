import { View, type ViewStyle } from 'react-native'

import { useReducedMotion } from '@/device/reduced-motion'

import { transitionStyle, type TransitionViewProps } from './transition'

/** "borderColor" is "border-color" here. */
const cssNames = (property: TransitionViewProps['property']) =>
  [property]
    .flat()
    .map((name) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`))
    .join()

export function TransitionView({ property, duration, style, ...rest }: TransitionViewProps) {
  const transition = transitionStyle({ property, duration }, useReducedMotion())
  const drawn = { ...transition, transitionProperty: cssNames(property) }
  return <View {...rest} style={[style, drawn as ViewStyle]} />
}
