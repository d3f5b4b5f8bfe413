import { z } from 'zod'

import { CustomFieldType } from '@quillon/api-client/vocabulary/customField'

import { Button } from '@/design-system/buttons/Button'
import { CustomField } from '@/design-system/forms/CustomField'
import { Form } from '@/design-system/forms/Form'
import { RiderFormFields } from '@/design-system/forms/FormFieldDefinition'
import { useForm } from '@/design-system/forms/useForm'
import { st } from '@/locales'

import type { Credentials } from './loginReviewer'

const texts = st.screens.developerReviewerLogin
const defaultValues: Credentials = { username: '', password: '' }
const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const
const schema = z.object({
  username: z.string().min(1, texts.usernameWarning()),
  password: z.string().min(1, texts.passwordWarning()),
})

type Props = {
  handlePressConfirm: (credentials: Credentials) => Promise<void> | void
  isLoading: boolean
}

export function DeveloperReviewerLoginForm({ handlePressConfirm, isLoading }: Props) {
  const { control, formState, handleSubmit } = useForm({
    schema,
    defaultValues,
    onSubmit: handlePressConfirm,
  })
  return (
    <Form style={{ gap: 20 }}>
      <CustomField
        fieldKey="username"
        control={control}
        isRequired
        type={CustomFieldType.Text}
        label={texts.username()}
        keyboard={asTyped}
      />
      <CustomField
        fieldKey="password"
        control={control}
        isRequired
        type={RiderFormFields.Password}
        label={texts.password()}
      />
      <Button
        text={st.screens.login.loginLabel()}
        testID="developerLogInButton"
        isLoading={isLoading || formState.isSubmitting}
        onPress={() => void handleSubmit()}
      />
    </Form>
  )
}
