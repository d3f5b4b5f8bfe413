import { observer } from 'mobx-react-lite'
import { useState } from 'react'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { routeTo } from '@/app-core/routing/navigation'
import { TextField } from '@/design-system/fields/TextField'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { OtherWayButton } from './OtherWayButton'
import { useCodeRequest } from './useCodeRequest'
import { useAuthScreen } from '../AuthScreenProvider'
import { LoginInputForm } from '../LoginInputForm'
import { isEmailAddress } from '../rules/isEmailAddress'
import { stepInputProps } from '../stepInputProps'

const texts = st.screens.setEmail

/** Has a sign-in code sent to an e-mail address. */
export const EmailScreen = observer(function EmailScreen() {
  const { data } = useAuthScreen()
  // A rider who comes back to correct the address finds it as it was typed.
  const [email, setEmail] = useState(data?.inputType === 'email' ? data.inputValue : '')
  const [error, setError] = useState<string>()
  const { isBusy, run } = useSingleRun()
  const sendCode = useCodeRequest()

  async function submit() {
    if (!isEmailAddress(email)) {
      setError(texts.alertContent())
      showAlert(texts.alertTitle(), texts.alertContent(), [{ text: st.common.alertOk() }], {
        cancelable: false,
      })
      return
    }
    await sendCode({ inputType: 'email', inputValue: email })
  }

  return (
    <LoginInputForm
      title={texts.title()}
      disclaimer={texts.disclaimer()}
      buttonTestId="emailConfirmButton"
      isLoading={isBusy}
      onSubmit={() => void run(submit)}
    >
      <TextField
        hideLabel
        label={texts.inputLabel()}
        placeholder={texts.inputPlaceholder()}
        value={email}
        error={error}
        // The alert with the same text has been read out.
        shouldAnnounceError={false}
        // `toLocaleLowerCase` would turn "I" into a dotless "ı" on a Turkish phone.
        onChange={(text) => setEmail(text.toLowerCase())}
        onSubmitEditing={() => void run(submit)}
        {...stepInputProps}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
      />
      <OtherWayButton
        text={texts.switchToPhoneNumber()}
        onPress={() => routeTo('AuthPhoneNumber', { replace: true })}
      />
    </LoginInputForm>
  )
})
