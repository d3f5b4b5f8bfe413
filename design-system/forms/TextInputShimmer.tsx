import { useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { AnimatedShimmer } from '../shimmer/AnimatedShimmer'

type Props = { withTitle?: boolean; style?: StyleProp<ViewStyle> }

/** The outline of a labelled text field that is loading. */
export function TextInputShimmer({ withTitle = true, style }: Props) {
  const [titleWidth] = useState(() => 45 + Math.floor(Math.random() * 31))
  return (
    <View style={[styles.field, style]}>
      {withTitle && <AnimatedShimmer style={[styles.title, { width: `${titleWidth}%` }]} />}
      <AnimatedShimmer style={styles.input} />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  title: { height: 20, borderRadius: 8 },
  input: { width: '100%', height: 56, borderRadius: 8 },
})
