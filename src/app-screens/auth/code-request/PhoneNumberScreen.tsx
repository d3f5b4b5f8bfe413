import { observer } from 'mobx-react-lite'
import { useState } from 'react'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import { PhoneNumberField } from '@/design-system/phone/PhoneNumberField'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { OtherWayButton } from './OtherWayButton'
import { useCodeRequest } from './useCodeRequest'
import { usePhoneNumber } from './usePhoneNumber'
import { useAuthScreen } from '../AuthScreenProvider'
import { LoginInputForm } from '../LoginInputForm'
import { toAuthParams } from '../rules/authParams'
import { stepInputProps } from '../stepInputProps'

const texts = st.screens.setPhoneNumber

/** Has a sign-in code sent to a phone number, or one that confirms the number after single sign-on. */
export const PhoneNumberScreen = observer(function PhoneNumberScreen() {
  const { organization, data } = useAuthScreen()
  const { defaultCountry, featureFlags, enableEmailAuthentication } = organization
  const asksForConsent = featureFlags?.includes(FeatureFlag.SMSRiderNotifications) ?? false

  // A rider who comes back to correct the number finds it, and the answer about messages, as they
  // were.
  const answered = data?.inputType === 'phoneNumber' ? data : undefined
  const { phones, field, phoneNumber, setPhoneNumber } = usePhoneNumber({
    typed: answered?.inputValue || undefined,
    country: defaultCountry,
  })
  const [error, setError] = useState<string>()
  const { isBusy, run } = useSingleRun()
  const sendCode = useCodeRequest()
  const [allowNotifications, setAllowNotifications] = useState(
    answered?.allowNotifications ?? asksForConsent,
  )

  async function submit() {
    if (!phones.data) {
      // The script that knows phone numbers has failed to load, so there is no field yet either.
      await phones.refetch()
      return
    }
    if (!phones.data.isPhoneNumber(phoneNumber)) {
      setError(texts.phoneAlertContent())
      showAlert(
        texts.phoneAlertTitle(),
        texts.phoneAlertContent(),
        [{ text: st.common.alertOk() }],
        { cancelable: false },
      )
      return
    }
    await sendCode({
      inputType: 'phoneNumber',
      inputValue: phoneNumber,
      isSsoVerification: data?.isSsoVerification,
      allowNotifications,
    })
  }

  return (
    <LoginInputForm
      title={texts.title()}
      // Going back ends the session that lacks a number: the first step signs out. After a restart
      // that step isn't below this one, so it is opened by name.
      onDismiss={
        data?.isSsoVerification
          ? () => dismissTo('Auth', { params: toAuthParams(organization) })
          : undefined
      }
      buttonTestId="phoneConfirmButton"
      isLoading={isBusy}
      onSubmit={() => void run(submit)}
      disclaimer={asksForConsent ? texts.disclaimer() : undefined}
      showCheckbox={asksForConsent}
      checkboxChecked={allowNotifications}
      onCheckboxChange={setAllowNotifications}
    >
      <PhoneNumberField
        key={field.key}
        hideLabel
        label={texts.phoneNumberDescription()}
        initialValue={field.initialValue}
        country={defaultCountry?.toLowerCase()}
        error={error}
        // The alert with the same text has been read out.
        shouldAnnounceError={false}
        onChange={setPhoneNumber}
        onSubmit={() => void run(submit)}
        textInputProps={stepInputProps}
      />
      {enableEmailAuthentication && !data?.isSsoVerification && (
        <OtherWayButton
          text={texts.switchToEmail()}
          onPress={() => routeTo('AuthEmail', { replace: true })}
        />
      )}
    </LoginInputForm>
  )
})
