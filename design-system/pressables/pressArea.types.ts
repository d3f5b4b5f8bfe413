import type { ReactNode, Ref } from 'react'
import type {
  GestureResponderEvent,
  PressableProps,
  StyleProp,
  View,
  ViewStyle,
} from 'react-native'

type PassedOn = Omit<
  PressableProps,
  'style' | 'children' | 'disabled' | 'onPress' | 'accessibilityState' | 'ref'
>

/**
 * What is pressed, drawn without the script thread or a new render while a finger is on it. States are
 * told by `aria-…` properties, which every platform understands.
 */
export type PressAreaProps = PassedOn & {
  ref?: Ref<View>
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  isDisabled?: boolean
  /** Takes no presses for now, yet keeps the keyboard's focus. */
  isBusy?: boolean
  /** The background at rest and while pressed; without them the element dims. */
  colors?: readonly [atRest: string, pressed: string]
  onPress?: ((event: GestureResponderEvent) => void) | null
  /** Phones know no such state: `controlRoles.toggleButton` tells it to each platform. */
  'aria-pressed'?: never
}

export const pressedOpacity = 0.5
export const dimmingTime = 100
export const blendingTime = 250
