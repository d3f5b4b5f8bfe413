import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { buildFormSchema } from '@/design-system/forms/buildFormSchema'
import { Form } from '@/design-system/forms/Form'
import type { FormValues } from '@/design-system/forms/FormFieldDefinition'
import { FormFieldsBuilder } from '@/design-system/forms/FormFieldsBuilder'
import { TextInputShimmer } from '@/design-system/forms/TextInputShimmer'
import { useForm } from '@/design-system/forms/useForm'
import { AnimatedShimmer } from '@/design-system/shimmer/AnimatedShimmer'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { AccountActions } from './AccountActions'
import { useProfileForm, type ProfileForm } from './useProfileForm'

export type ProfileValues = {
  firstName: string
  lastName: string
  email: string
  /** New answers to the organisation's own fields. */
  metadata: FormValues
}

type Props = {
  onSubmit: (values: ProfileValues) => Promise<void>
  scrollToTop: () => void
}

/** The profile's fields with the button that saves them, and the ways out of the account. */
export function UserForm(props: Props) {
  const query = useProfileForm()
  return (
    <>
      <LoadedContent isInset query={query} placeholder={<Outline />}>
        {(form) => <LoadedForm {...props} {...form} />}
      </LoadedContent>
      {/* Also where the form fails to load: nobody can go back from the last step of a sign-in. */}
      {(query.data || query.error) && <AccountActions />}
    </>
  )
}

function LoadedForm({ fields, values, onSubmit, scrollToTop }: Props & ProfileForm) {
  const { control, formState, handleSubmit } = useForm({
    schema: buildFormSchema(fields, values),
    defaultValues: values,
    // What another device has changed comes in beside what the rider is typing.
    resetOptions: { keepDirtyValues: true },
    onSubmit: (submitted, changed) => onSubmit(toProfileValues(submitted, changed)),
  })
  return (
    <Form>
      <FormFieldsBuilder
        fields={fields}
        control={control}
        errors={formState.errors}
        scrollToTop={scrollToTop}
      />
      <Button
        text={st.common.buttonConfirm()}
        isLoading={formState.isSubmitting}
        onPress={() => void handleSubmit()}
        style={styles.confirm}
      />
    </Form>
  )
}

/** The platform's, whatever the organisation calls its own. */
const ownFields = ['firstName', 'lastName', 'email', 'phoneNumber']

function toProfileValues(
  { firstName, lastName, email }: FormValues,
  changed: FormValues,
): ProfileValues {
  const answers = Object.entries(changed).filter(([key]) => !ownFields.includes(key))
  return {
    firstName: String(firstName ?? ''),
    lastName: String(lastName ?? ''),
    email: String(email ?? ''),
    metadata: Object.fromEntries(answers),
  }
}

const Outline = () => (
  <View style={styles.outline}>
    {[1, 2, 3, 4].map((field) => (
      <TextInputShimmer key={field} />
    ))}
    <AnimatedShimmer style={styles.button} />
  </View>
)

const styles = StyleSheet.create({
  confirm: { marginTop: 32 },
  outline: { gap: 20, marginTop: 16 },
  button: { height: 56, borderRadius: 12 },
})
