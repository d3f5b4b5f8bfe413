import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { SectionHeading } from '@/design-system/text/SectionHeading'

type Props = { title: string; children: ReactNode; style?: StyleProp<ViewStyle> }

export const Section = ({ title, children, style }: Props) => (
  <View style={styles.section}>
    <SectionHeading variant="bodySmallBold" color="contentSecondary">
      {title}
    </SectionHeading>
    <View style={[styles.content, style]}>{children}</View>
  </View>
)

/** Fields stand as far apart as in a form, or a hint would seem to belong to the next one. */
export const fields = { gap: 20 }

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16 },
  content: { gap: 12 },
})
