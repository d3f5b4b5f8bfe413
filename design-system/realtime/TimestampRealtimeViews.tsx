import { StyleSheet, View } from 'react-native'

import { SvgIcon } from '../icons/SvgIcon'
import { SvgIconWrapper } from '../icons/SvgIconWrapper'
import { Text } from '../text/Text'

type Props = {
  time: string
  /** Says how punctual the vehicle is. */
  color: string
}

const LiveSign = ({ color }: Pick<Props, 'color'>) => (
  <SvgIconWrapper icon={SvgIcon.RealtimeIcon} widthFixed={28} heightFixed={28} color={color} />
)

/** A live time beside a title. */
export const TimestampRealtimeTripView = ({ time, color }: Props) => (
  <View style={styles.trip}>
    <View>
      <View style={styles.sign}>
        <LiveSign color={color} />
      </View>
      <Text variant="bodySmall">{time}</Text>
    </View>
  </View>
)

/** A live time within a line of text. */
export const TimestampRealtimeBottomSheetView = ({ time, color }: Props) => (
  <View style={styles.line}>
    <Text variant="bodyMedium">{time}</Text>
    <LiveSign color={color} />
  </View>
)

const styles = StyleSheet.create({
  // The sign stands beside the time, also where that is long.
  trip: { minWidth: 80, paddingLeft: 14, alignItems: 'flex-end' },
  sign: { position: 'absolute', left: -21, top: -14, transform: [{ rotate: '270deg' }] },
  line: { flexDirection: 'row', alignItems: 'center' },
})
