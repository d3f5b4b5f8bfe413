import { StyleSheet, View } from 'react-native'

import { Spinner } from '@/design-system/states/Spinner'
import { SectionHeading } from '@/design-system/text/SectionHeading'

type Props = { title: string; isCentered: boolean; isRefreshing: boolean }

export const SchedulesTitle = ({ title, isCentered, isRefreshing }: Props) => (
  <View style={[styles.row, isCentered && styles.centered]}>
    <SectionHeading flexShrink1>{title}</SectionHeading>
    {isRefreshing && <Spinner />}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 16,
    marginBottom: 8,
    marginHorizontal: 16,
  },
  centered: { justifyContent: 'center' },
})
