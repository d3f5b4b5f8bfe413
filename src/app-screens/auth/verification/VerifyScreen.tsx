import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'
import { VerificationMethod } from '@quillon/api-client/vocabulary/user'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import type { TextInputHandle } from '@/design-system/inputs/TextInput'
import { Text } from '@/design-system/text/Text'
import { screenReader } from '@/device/screen-reader'
import { st } from '@/locales'

import { PinField } from './PinField'
import { ResendCodeButton } from './ResendCodeButton'
import { useAndroidVerificationCode } from './useAndroidVerificationCode'
import { useVerification } from './useVerification'
import type { AuthStepData } from '../AuthScreenProvider'
import { requestCode } from '../code-request/requestCode'
import { LoginInputForm } from '../LoginInputForm'
import { stepInputProps } from '../stepInputProps'

const texts = st.screens.loginVerify
const codeLength = 5

type Props = { data: AuthStepData; organization: LinkedOrganization }

/** Takes the code that the rider was sent. */
export const VerifyScreen = observer(function VerifyScreen({ data, organization }: Props) {
  const { inputType, inputValue } = data
  const [code, setCode] = useState('')
  const field = useRef<TextInputHandle>(null)
  const { verify, error, lostAnswers, isBusy } = useVerification({
    data,
    organization,
    // Selects a full code, so that typing replaces it. A short code stays, to be completed.
    onRefused: () => code.length === codeLength && field.current?.selectAll(),
  })

  const readCode = useAndroidVerificationCode()
  const [lastReadCode, setLastReadCode] = useState(readCode)
  if (readCode && readCode !== lastReadCode) {
    setLastReadCode(readCode)
    setCode(readCode)
  }

  async function resend(method: VerificationMethod) {
    // The pressed button is disabled now and would lose the focus. The new code replaces the old
    // one.
    field.current?.focus()
    field.current?.selectAll()
    try {
      await requestCode(organization, data, method)
      screenReader.announce(texts.description({ inputValue }))
    } catch (failure) {
      Logger.warn('Error while attempting to resend verification code', { error: failure })
      ErrorHelper.displayErrorAlert(failure)
    }
  }

  return (
    <LoginInputForm
      title={texts.title({ inputType: texts.inputType[inputType]() })}
      buttonTestId="verifyButton"
      isLoading={isBusy}
      onSubmit={() => verify(code)}
    >
      <Text variant="bodyMedium">{texts.description({ inputValue })}</Text>
      <PinField
        ref={field}
        hideLabel
        label={texts.verificationCode()}
        length={codeLength}
        testID="verification-code"
        value={code}
        error={error}
        // The alert with the same text has been read out.
        shouldAnnounceError={false}
        onChange={setCode}
        // A second press of the return key on the step before arrives here, while the code is
        // empty.
        onSubmitEditing={() => code !== '' && verify(code)}
        keyboardType="numeric"
        {...stepInputProps}
      />
      {/* After a lost answer the buttons are made anew, without their waiting time. */}
      <View key={lostAnswers} style={styles.trouble}>
        <Text variant="bodyMedium">{texts.trouble()}</Text>
        {inputType === 'email' ? (
          <ResendCodeButton
            activateInitially={lostAnswers > 0}
            type={VerificationMethod.Email}
            onPress={resend}
          />
        ) : (
          <>
            {organization.enableCallForVerificationCode && (
              <ResendCodeButton
                activateInitially
                type={VerificationMethod.Voice}
                onPress={resend}
              />
            )}
            <ResendCodeButton
              activateInitially={lostAnswers > 0}
              type={VerificationMethod.Sms}
              onPress={resend}
            />
          </>
        )}
      </View>
    </LoginInputForm>
  )
})

const styles = StyleSheet.create({ trouble: { alignItems: 'flex-start', marginVertical: 24 } })
