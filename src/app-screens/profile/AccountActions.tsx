/*
 * Offers signing out, which starts at the press, and deleting the account, which starts only once
 * the confirmation calls back with its answer.
 */
import { StyleSheet, View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { Button } from '@/design-system/buttons/Button'
import { st } from '@/locales'

import { confirmAccountDeletion, deleteAccount, signOut } from './leaveAccount'

/** The two ways out of the account. */
export function AccountActions() {
  // Each button has a run of its own, so neither shows the other's spinner. The deletion isn't
  // busy while its question is still open.
  const signingOut = useSingleRun()
  const deletion = useSingleRun()
  return (
    <View style={styles.rows}>
      <Button
        variant="tertiaryDanger"
        text={st.screens.account.signout()}
        isLoading={signingOut.isBusy}
        onPress={() => void signingOut.run(signOut)}
      />
      <Button
        variant="tertiaryDanger"
        text={st.screens.account.deleteAccount()}
        isLoading={deletion.isBusy}
        onPress={() =>
          confirmAccountDeletion(
            (isImmediate) => void deletion.run(() => deleteAccount(isImmediate)),
          )
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({ rows: { gap: 24, marginTop: 40 } })
