import { useId, type ComponentType } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { FieldMessage } from './FieldMessage'
import { InputLabel } from './InputLabel'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/** What every field can be given, whatever its input. */
export type FieldTexts = {
  label?: string
  hint?: string
  error?: string
  required?: boolean
  isDisabled?: boolean
  readOnly?: boolean
}

export type FrameFlags = {
  hideLabel?: boolean
  hideHint?: boolean
  /** Shows the hint in the error's place. */
  hideError?: boolean
  /** Off in forms, whose summary speaks for all fields. */
  shouldAnnounceError?: boolean
}

/** A field takes what its input takes, the texts around it and the frame's flags. */
export type FieldProps<InputProps> = FramedProps<InputProps> & FrameFlags

/** Inputs with several forms keep them apart. */
export type FramedProps<InputProps> = InputProps extends unknown
  ? Omit<InputProps, keyof FieldTexts> & FieldTexts
  : never

export type FieldWrapperProps<InputProps> = FrameFlags & {
  Input: ComponentType<InputProps>
  inputProps: FramedProps<InputProps>
  style?: StyleProp<ViewStyle>
  /** Label and input share a row. */
  horizontalLabel?: boolean
}

/** The frame that gives any input its label, its "*" and the line that helps or complains. */
export function FieldWrapper<InputProps>({
  Input,
  inputProps,
  hideLabel = false,
  hideHint = false,
  hideError = false,
  shouldAnnounceError = true,
  style,
  horizontalLabel = false,
}: FieldWrapperProps<InputProps>) {
  const id = useId()
  const { label, hint, error, required, isDisabled = false, readOnly = false } = inputProps
  const hintId = `${id}hint`
  const hasMessage = (error && !hideError) || (hint && !hideHint)
  const framed = {
    ...inputProps,
    ...((isDisabled || readOnly) && { onChange: undefined }),
    id,
    accessibilityHint: error || hint,
    'aria-describedby': hasMessage ? hintId : undefined,
  }
  return (
    <View style={[style, styles.frame]}>
      <View style={horizontalLabel && styles.row}>
        <View style={!hideLabel && [styles.label, horizontalLabel && styles.labelInRow]}>
          <InputLabel hideLabel={hideLabel} isDisabled={isDisabled} flexShrink1>
            {label}
            {/* Never the first of a line. */}
            {'\u00a0'}
            {required && <Text style={styles.star}>*</Text>}
          </InputLabel>
        </View>
        <Input {...(framed as InputProps & typeof framed)} />
      </View>
      <FieldMessage
        id={hintId}
        hint={hideHint ? undefined : hint}
        error={error}
        hideError={hideError}
        isDimmed={isDisabled || readOnly}
        shouldAnnounceError={shouldAnnounceError}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, marginBottom: 8 },
  labelInRow: { marginBottom: 0 },
  star: {
    fontSize: 18,
    lineHeight: 20,
    fontFamily: 'Inter-400',
    color: ThemeColors.negativePrimary,
  },
})
