import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { PillArea } from '@/design-system/pills/Pill'
import { MapModeToggleButton } from '@/map/mode-button/MapModeToggleButton'

import { DelayedScreenReaderView } from './DelayedScreenReaderView'
import { NetworkErrorPill } from './NetworkErrorPill'
import { useServedArea } from './useServedArea'

/** What rides on the home sheet's top edge. */
export const TopOfSheetActions = observer(function TopOfSheetActions() {
  const servedArea = useServedArea()
  return (
    <DelayedScreenReaderView pointerEvents="box-none" style={styles.strip}>
      {!ApiStore.connected && (
        <PillArea>
          <NetworkErrorPill />
        </PillArea>
      )}
      <View pointerEvents="box-none" style={styles.buttons}>
        <MapModeToggleButton segment={servedArea} />
      </View>
    </DelayedScreenReaderView>
  )
})

const styles = StyleSheet.create({
  strip: { width: '100%' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    marginRight: 16,
    marginBottom: 13,
  },
})
