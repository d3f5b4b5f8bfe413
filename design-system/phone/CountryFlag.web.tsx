import * as flags from 'country-flag-icons/string/3x2'
import { StyleSheet, View } from 'react-native'

import { SvgPicture } from '@/device/svg-picture'

import type { CountryCode } from './phoneNumbers'
import { ThemeColors } from '../theme/ThemeColors'

/** Fills the frame rather than leaving bars beside the flag. */
const toFrame = (svg: string) => svg.replace('<svg', '<svg preserveAspectRatio="xMidYMid slice"')

/** Some desktop systems draw no flags as text, so the browser gets pictures. */
export const CountryFlag = ({ country }: { country: CountryCode }) => (
  <View style={styles.frame}>
    <SvgPicture svg={toFrame(flags[country])} width={34} height={21} />
  </View>
)

const styles = StyleSheet.create({
  /** Keeps a white flag in sight. */
  frame: {
    width: 34,
    height: 21,
    borderRadius: 3,
    backgroundColor: ThemeColors.backgroundTertiary,
    overflow: 'hidden',
  },
})
