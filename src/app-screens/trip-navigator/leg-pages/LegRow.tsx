import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Heading, type HeadingProps } from '@/design-system/text/Heading'

/** The frame that the pages of all legs share: an icon beside what to do. */
export const LegRow = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {icon}
    <View style={styles.words}>{children}</View>
  </View>
)

export const LegHeading = (props: HeadingProps) => (
  <Heading variant="bodyLargeBold" aria-level={2} {...props} />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  words: { flex: 1, gap: 4 },
})
