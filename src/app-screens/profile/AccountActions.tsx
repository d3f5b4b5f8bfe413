import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { st } from '@/locales'

import { confirmAccountDeletion, signOut } from './leaveAccount'

/** The two ways out of the account. */
export const AccountActions = () => (
  <View style={styles.rows}>
    <Button
      variant="tertiaryDanger"
      text={st.screens.account.signout()}
      onPress={() => void signOut()}
    />
    <Button
      variant="tertiaryDanger"
      text={st.screens.account.deleteAccount()}
      onPress={confirmAccountDeletion}
    />
  </View>
)

const styles = StyleSheet.create({ rows: { gap: 24, marginTop: 40 } })
