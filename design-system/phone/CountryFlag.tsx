import { StyleSheet, Text } from 'react-native'

import type { CountryCode } from './phoneNumbers'

/** Distance from a capital letter to its half of a flag, which phones draw as one. */
const toFlagLetter = 0x1f1e6 - 'A'.charCodeAt(0)

const toFlag = (country: CountryCode) =>
  String.fromCodePoint(...[...country].map((letter) => letter.charCodeAt(0) + toFlagLetter))

export const CountryFlag = ({ country }: { country: CountryCode }) => (
  <Text style={styles.flag} allowFontScaling={false} aria-hidden>
    {toFlag(country)}
  </Text>
)

const styles = StyleSheet.create({
  flag: { width: 34, fontSize: 26, lineHeight: 32, textAlign: 'center' },
})
