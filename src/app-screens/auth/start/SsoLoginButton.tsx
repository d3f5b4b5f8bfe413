import { useState } from 'react'

import { Constants } from '@/app-core/configuration/Constants'
import { Button } from '@/design-system/buttons/Button'
import { st } from '@/locales'

export type SsoLoginButtonProps = {
  /** Gets what turns the button busy and back. */
  handleSsoLoginPress: (setBusy: (isBusy: boolean) => void) => void
}

export function SsoLoginButton({ handleSsoLoginPress }: SsoLoginButtonProps) {
  const [isBusy, setBusy] = useState(false)
  const ssoProvider = Constants.SSO_PROVIDER_NAME ?? '<SSO_PROVIDER_NAME not set>'
  return (
    <Button
      text={st.screens.login.ssoLoginLabel({ ssoProvider })}
      testID="ssoLoginButton"
      isLoading={isBusy}
      onPress={() => handleSsoLoginPress(setBusy)}
    />
  )
}
