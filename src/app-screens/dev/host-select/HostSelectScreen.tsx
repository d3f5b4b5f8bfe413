import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { HostStore } from '@/app-core/clients/HostStore'
import { Button } from '@/design-system/buttons/Button'
import { TextField } from '@/design-system/fields/TextField'
import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { applyHost } from './applyHost'

const texts = st.screens.developerHostSelect

/** Points the app at another server of the platform. */
export const HostSelectScreen = observer(function HostSelectScreen() {
  const [host, setHost] = useState(HostStore.getHost())
  const { isBusy, run } = useSingleRun()

  return (
    <LargeTitleScrollView isDismissible title={texts.title()}>
      <View style={styles.content}>
        <Text>{texts.setHostDescription()}</Text>
        <TextField
          label={texts.hostFieldLabel()}
          placeholder={HostStore.getHost()}
          forcedValue={host}
          onChange={(text) => setHost(text.toLowerCase())}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <Button
          text={st.common.buttonConfirm()}
          isLoading={isBusy}
          onPress={() => void run(() => applyHost(host))}
        />
        {HostStore.getPossibleHosts().map((known) => (
          <Button
            key={known}
            variant="secondary"
            text={HostStore.isDefaultHost(known) ? texts.defaultHost({ host: known }) : known}
            onPress={() => setHost(known.toLowerCase())}
          />
        ))}
      </View>
    </LargeTitleScrollView>
  )
})

const styles = StyleSheet.create({
  content: { ...column, gap: 16, paddingTop: 16 },
})
