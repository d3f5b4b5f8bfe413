import { StyleSheet, View } from 'react-native'

import { MapModeToggleButton } from '@/map/mode-button/MapModeToggleButton'

import { DelayedScreenReaderView } from './DelayedScreenReaderView'
import { InfoBarController } from './InfoBarController'
import { NetworkErrorPill } from './NetworkErrorPill'
import { useServedArea } from './useServedArea'

/** What rides on the home sheet's top edge. */
export function HomeSheetActions() {
  const servedArea = useServedArea()
  return (
    <DelayedScreenReaderView pointerEvents="box-none" style={styles.strip}>
      <NetworkErrorPill />
      <View pointerEvents="box-none" style={styles.buttons}>
        <MapModeToggleButton segment={servedArea} />
      </View>
      <InfoBarController />
    </DelayedScreenReaderView>
  )
}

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
