import type { StyleProp, TextStyle } from 'react-native'

import { Text } from '../text/Text'

export type FieldErrorProps = {
  /** Whether the rider has been at the field; nobody is blamed for what is still to come. */
  touched: boolean
  error?: string
  id?: string
  announceError?: boolean
  style?: StyleProp<TextStyle>
}

/** An error that stands apart from its field's frame. */
export const FieldError = ({ touched, error, id, announceError = true, style }: FieldErrorProps) =>
  touched && error ? (
    <Text
      id={id}
      variant="negative"
      s14
      accessible={false}
      {...(announceError && { role: 'alert', accessibilityLiveRegion: 'assertive' })}
      style={style}
    >
      {error}
    </Text>
  ) : null
