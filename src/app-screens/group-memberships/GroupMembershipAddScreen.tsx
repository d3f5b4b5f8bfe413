import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { TextField } from '@/design-system/fields/TextField'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { finishChange } from './finishChange'
import { joinGroup } from './queries/membershipChanges'

/** Takes the code by which an organisation lets riders into a group. */
export function GroupMembershipAddScreen() {
  const texts = st.screens.group
  const [secretCode, setSecretCode] = useState('')
  const [error, setError] = useState<string>()
  const { isBusy, run } = useSingleRun()
  const leadOn = useLeadOn()

  async function join() {
    setError(undefined)
    try {
      await joinGroup(secretCode)
    } catch (failure) {
      Logger.error('Failed to post group membership', { error: failure })
      setError(ErrorHelper.getMessage(failure))
      return
    }
    await finishChange(texts.joinConfirmation(), leadOn)
  }

  return (
    <LargeTitleScrollView
      title={texts.joinGroup()}
      isDismissible
      showCloseButton
      footer={
        <ButtonWrapper>
          <Button text={texts.enterButton()} isLoading={isBusy} onPress={() => void run(join)} />
        </ButtonWrapper>
      }
    >
      <View style={styles.content}>
        <Text variant="bodyMedium">{texts.groupConnectDescription()}</Text>
        <TextField
          accessibilityLabel={texts.secretCode()}
          placeholder={texts.secretCode()}
          value={secretCode}
          onChange={setSecretCode}
          onSubmitEditing={() => void run(join)}
          error={error}
        />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8, paddingHorizontal: 16 },
})
