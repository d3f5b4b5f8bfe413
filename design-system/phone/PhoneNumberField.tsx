import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { PhoneInput, type PhoneInputProps } from './PhoneInput'
import { asField } from '../fields/asField'
import type { FieldProps } from '../fields/FieldWrapper'

export type PhoneNumberFieldProps = FieldProps<PhoneInputProps> & { style?: StyleProp<ViewStyle> }

const FramedInput = asField(PhoneInput)

/** A labelled phone number of any country. */
export const PhoneNumberField = ({ style, ...rest }: PhoneNumberFieldProps) => (
  <View style={[styles.container, style]}>
    <FramedInput {...rest} />
  </View>
)

const styles = StyleSheet.create({ container: { zIndex: 1, width: '100%' } })
