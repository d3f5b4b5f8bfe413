import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { FieldError } from '@/design-system/fields/FieldError'

import { SwapButton } from './SwapButton'
import type { EndProblems } from '../rules/PointValidator'

type Props = { children: ReactNode; validation: EndProblems; onSwapPress: () => void }

/** Holds the fields of the trip's two ends, tells what is wrong with either and exchanges them. */
export const EndFieldsFrame = ({ children, validation, onSwapPress }: Props) => (
  <View style={styles.frame}>
    <View style={styles.row}>
      <View style={styles.fields}>{children}</View>
      <SwapButton onPress={onSwapPress} style={styles.swap} />
    </View>
    <FieldError
      touched
      error={validation.origin ?? validation.destination ?? undefined}
      style={styles.problem}
    />
  </View>
)

const styles = StyleSheet.create({
  frame: { gap: 8, paddingLeft: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fields: { flex: 1 },
  swap: { marginHorizontal: 2 },
  problem: { marginRight: 16 },
})
