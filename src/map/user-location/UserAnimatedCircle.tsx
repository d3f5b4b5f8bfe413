import { StyleSheet, View } from 'react-native'

import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { OsType, platformKind } from '@/device/platform-kind'

import { PulsingView } from './PulsingView'

const ring = 3
const Disc = platformKind === OsType.Android ? View : PulsingView

export const UserAnimatedCircle = ({ size = 24 }: { size?: number }) => (
  <View style={[styles.disc, styles.outer, round(size)]}>
    <Disc style={[styles.disc, styles.inner, round(size - 2 * ring)]} />
  </View>
)

const round = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  outer: { backgroundColor: ThemeColors.backgroundPrimary, ...Shadows.default },
  inner: { backgroundColor: ThemeColors.accentBluePrimary },
})
