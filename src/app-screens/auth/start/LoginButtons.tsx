import { StyleSheet, View } from 'react-native'

import { AuthType } from '@/app-core/configuration/types'
import { Button } from '@/design-system/buttons/Button'
import { st } from '@/locales'

import { SsoLoginButton, type SsoLoginButtonProps } from './SsoLoginButton'

type Props = SsoLoginButtonProps & {
  authType: AuthType
  handleLoginPress: () => void
  handleRegisterPress: () => void
  preventNewSignups: boolean
}

export const LoginButtons = ({
  authType,
  handleSsoLoginPress,
  handleLoginPress,
  handleRegisterPress,
  preventNewSignups,
}: Props) =>
  authType === AuthType.SSO ? (
    <SsoLoginButton handleSsoLoginPress={handleSsoLoginPress} />
  ) : (
    <View style={styles.buttons}>
      <Button
        text={st.screens.login.loginLabel()}
        testID="loginButton"
        onPress={handleLoginPress}
      />
      {!preventNewSignups && (
        <Button
          variant="secondary"
          text={st.screens.login.registerLabel()}
          onPress={handleRegisterPress}
        />
      )}
    </View>
  )

const styles = StyleSheet.create({ buttons: { gap: 10 } })
