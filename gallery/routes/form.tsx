/*
 * Builds a whole form from a list of custom field definitions. The definitions become fields, the
 * fields become both the validation schema and the inputs on screen, and the stored answers become
 * the default values. A submit that reaches onSubmit prints the values as JSON below the button
 * and then shows a confirmation.
 */
import { useRef, useState } from 'react'
import { StyleSheet, type ScrollView } from 'react-native'

import { AccessibleScreen } from '@/design-system/accessibility/AccessibleScreen'
import { Button } from '@/design-system/buttons/Button'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { buildFormSchema } from '@/design-system/forms/buildFormSchema'
import { CustomFieldHelper } from '@/design-system/forms/CustomFieldHelper'
import { Form } from '@/design-system/forms/Form'
import { FormFieldsBuilder } from '@/design-system/forms/FormFieldsBuilder'
import { useForm } from '@/design-system/forms/useForm'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'

import { customFields, stored } from '../parts/customFields'

/**
 * Built once at module level, so the schema and the FormFieldsBuilder work from the same field
 * list on every render.
 */
const fields = CustomFieldHelper.buildFields(customFields)

/** What an organisation asks of its riders. */
export default function GalleryForm() {
  const scroller = useRef<ScrollView>(null)
  // The function form of useState runs on the first render only, so later renders keep the same
  // defaults object.
  const [defaultValues] = useState(() => CustomFieldHelper.buildInitialValues(stored, customFields))
  const [submitted, setSubmitted] = useState('')
  const { control, formState, handleSubmit } = useForm({
    schema: buildFormSchema(fields),
    defaultValues,
    // The text is set before the await, so it does not wait for the confirmation to finish.
    async onSubmit(values) {
      setSubmitted(JSON.stringify(values, null, 2))
      await showConfirmation()
    },
  })
  return (
    <AccessibleScreen>
      <LargeTitleScrollView ref={scroller} title="A form" isDismissible>
        <Form style={styles.form}>
          <FormFieldsBuilder
            fields={fields}
            control={control}
            errors={formState.errors}
            scrollToTop={() => scroller.current?.scrollTo({ y: 0, animated: true })}
          />
          <Button text="Save" isLoading={formState.isSubmitting} onPress={handleSubmit} />
          <Text testID="submitted">{submitted}</Text>
        </Form>
      </LargeTitleScrollView>
    </AccessibleScreen>
  )
}

const styles = StyleSheet.create({ form: { gap: 24, padding: 16 } })
