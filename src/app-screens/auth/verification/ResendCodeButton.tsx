import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { VerificationMethod } from '@quillon/api-client/vocabulary/user'

import { Constants } from '@/app-core/configuration/Constants'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { useCountdown } from '@/app-core/time/useCountdown'
import { TextButton } from '@/design-system/buttons/TextButton'
import type { GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { ReCaptcha } from './ReCaptcha'
import { RecaptchaConstants } from './RecaptchaConstants'

const icons: Record<VerificationMethod, GlyphIcon> = {
  [VerificationMethod.Voice]: 'phone',
  [VerificationMethod.Sms]: 'comments',
  [VerificationMethod.Email]: 'envelope',
}

type Props = {
  type: VerificationMethod
  onPress: (method: VerificationMethod, botCheckToken: string) => Promise<void>
  /** Seconds until a code can be asked for, and again after each one. */
  interval?: number
  /** Can be used at once. */
  activateInitially?: boolean
}

/** Asks for another code, once a person has been found to press it. */
export function ResendCodeButton({
  type,
  onPress,
  interval = 60,
  activateInitially = false,
}: Props) {
  const { secondsLeft, restart } = useCountdown(activateInitially ? 0 : interval)
  const [isChecking, setChecking] = useState(false)

  async function request(token: string) {
    setChecking(false)
    restart(interval)
    try {
      await onPress(type, token)
    } catch (error) {
      restart(0)
      Logger.error('Error while requesting new verification code', {
        error,
        extra: { verificationMethod: type },
      })
      ErrorHelper.displayErrorAlert(error)
    }
  }

  function tellFailure() {
    setChecking(false)
    showAlert(
      st.helpers.errorHelpers.generalAlertTitle(),
      st.recaptcha.captchaError({ appName: Constants.APP_NAME }),
      [{ text: st.common.alertOk() }],
    )
  }

  const isWaiting = secondsLeft > 0 || isChecking
  const color = ThemeColors[isWaiting ? 'interactivePrimaryDisabled' : 'interactivePrimary']
  const { active, inactive } = st.components.resendCodeButton[type]
  return (
    <>
      <TextButton
        role="button"
        text={secondsLeft > 0 ? `${inactive()}${secondsLeft}s` : active()}
        textVariant="interactive"
        textStyle={[styles.text, { color }]}
        leftIconProps={{
          icon: icons[type],
          size: 16,
          scaleWithFont: true,
          color,
          style: styles.icon,
        }}
        containerStyle={styles.button}
        // The buttons stand close together, so each is tall enough by itself.
        hitSlop={0}
        isDisabled={isWaiting}
        onPress={() => setChecking(true)}
      />
      {isChecking && (
        <ReCaptcha
          siteKey={RecaptchaConstants.SITE_KEY}
          captchaDomain={RecaptchaConstants.BASE_URL}
          onReceiveToken={(token) => void request(token)}
          onError={tellFailure}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  button: { paddingTop: 20, paddingBottom: 8, marginLeft: 10 },
  icon: { minWidth: 20 },
  text: { flexShrink: 1, paddingLeft: 4 },
})
