import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { PhoneInput, type PhoneInputProps } from './PhoneInput'
import { FieldWrapper, type FieldProps } from '../fields/FieldWrapper'

export type PhoneNumberFieldProps = FieldProps<PhoneInputProps> & { style?: StyleProp<ViewStyle> }

/** A labelled phone number of any country. */
export const PhoneNumberField = ({
  hideHint,
  hideLabel,
  shouldAnnounceError,
  style,
  ...inputProps
}: PhoneNumberFieldProps) => (
  <View style={styles.container}>
    <FieldWrapper
      Input={PhoneInput}
      inputProps={inputProps}
      hideHint={hideHint}
      hideLabel={hideLabel}
      shouldAnnounceError={shouldAnnounceError}
      style={style}
    />
  </View>
)

const styles = StyleSheet.create({ container: { zIndex: 1, width: '100%' } })
