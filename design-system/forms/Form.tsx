import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> }

/** Holds a form's fields and its button. */
export const Form = ({ children, style }: Props) => <View style={style}>{children}</View>
