import { StyleSheet, View } from 'react-native'

import { PIN_ICON_HEIGHT } from '../markers/pinSizes'
import { SelectionPin, type SelectionPinProps } from '../markers/SelectionPin'

/** Stands with its tip on the middle of the map. Touches go through to the map. */
export const CenterPin = ({ style, ...rest }: Partial<SelectionPinProps>) => (
  <View pointerEvents="none" style={styles.layer}>
    <SelectionPin {...rest} iconSize={16} style={[styles.pin, style]} />
  </View>
)

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pin: { marginBottom: PIN_ICON_HEIGHT },
})
