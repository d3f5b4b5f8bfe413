import { StyleSheet } from 'react-native'

import { SwitchInput, type SwitchInputProps } from './SwitchInput'
import { FieldWrapper, type FieldProps } from '../fields/FieldWrapper'

export type SwitchFieldProps = FieldProps<SwitchInputProps>

/** A switch beside its label. */
export const SwitchField = ({
  hideHint,
  hideLabel,
  hideError,
  shouldAnnounceError,
  ...inputProps
}: SwitchFieldProps) => (
  <FieldWrapper
    Input={SwitchInput}
    inputProps={inputProps}
    hideHint={hideHint}
    hideLabel={hideLabel}
    hideError={hideError}
    shouldAnnounceError={shouldAnnounceError}
    horizontalLabel
    style={styles.field}
  />
)

const styles = StyleSheet.create({ field: { paddingVertical: 12 } })
