import { StyleSheet, View } from 'react-native'

import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { nameTickets } from '../rules/nameTickets'

type Props = { names: (string | undefined)[]; count: number; cost: string }

/** The tickets of one rider option. */
export const TicketSummaryRow = ({ names, count, cost }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text variant="bodyMedium">{names.map((name) => name ?? '').join(', ')}</Text>
      <Text
        variant="bodySmall"
        color="contentSecondary"
        aria-label={st.screens.purchaseTickets.accessibilityNumberOfTickets({
          count,
          name: nameTickets(count),
        })}
      >
        {`x ${count}`}
      </Text>
    </View>
    <Text variant="bodyMedium">{cost}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
  },
  texts: { flexShrink: 1, gap: 4 },
})
