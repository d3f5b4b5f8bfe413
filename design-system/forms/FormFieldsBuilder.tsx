import { useEffect, useEffectEvent } from 'react'
import { useFormState } from 'react-hook-form'
import { StyleSheet } from 'react-native'

import { CustomField } from './CustomField'
import { ErrorSummary } from './ErrorSummary'
import { isFixed, type FormErrors, type FormFields } from './FormFieldDefinition'
import type { FormControl } from './useForm'
import { AnimatedRow, ListItemEnteringAnimation } from '../motion/listAnimations'

export type FormFieldsBuilderProps = {
  fields: FormFields
  control: FormControl
  errors: FormErrors
  /** Brings the summary into view when the form could not be submitted. */
  scrollToTop?: () => void
  isWithinBottomSheet?: boolean
}

/** A form's fields in a column, below what is wrong with them. */
export function FormFieldsBuilder({
  fields,
  control,
  errors,
  scrollToTop,
  isWithinBottomSheet = false,
}: FormFieldsBuilderProps) {
  const { submitCount } = useFormState({ control: control.library })
  const showRefusal = useEffectEvent(() => {
    if (Object.keys(errors).length) scrollToTop?.()
  })
  useEffect(() => {
    if (submitCount) showRefusal()
  }, [submitCount])

  return (
    <AnimatedRow entering={ListItemEnteringAnimation} style={styles.column}>
      <ErrorSummary
        key={submitCount}
        fields={fields}
        errors={errors}
        accessibilityLiveRegion="assertive"
        style={styles.summary}
      />
      {fields.map((field) => (
        <CustomField
          key={field.key}
          fieldKey={field.key}
          control={control}
          type={field.type}
          label={field.label}
          isRequired={field.isRequired}
          hint={field.hint ?? undefined}
          choices={field.choices ?? undefined}
          textType={field.textType ?? undefined}
          keyboard={field.keyboard}
          isDisabled={isFixed(field)}
          // The summary speaks for all of them.
          shouldAnnounceError={false}
          isWithinBottomSheet={isWithinBottomSheet}
        />
      ))}
    </AnimatedRow>
  )
}

const styles = StyleSheet.create({ column: { gap: 20 }, summary: { marginTop: 16 } })
