import { Image, StyleSheet, View } from 'react-native'

import { Images } from '@/design-system/images/Images'
import { EmptyView } from '@/design-system/states/EmptyView'
import { st } from '@/locales'

import type { TicketListTab } from '../rules/ticketTabs'

export function TicketListEmpty({ tab }: { tab: TicketListTab }) {
  const texts = st.screens.viewTickets
  const isExpired = tab === 'expired'
  return (
    <View style={styles.content}>
      <Image
        source={Images.ticketPlaceholder}
        resizeMode="contain"
        accessible={false}
        style={styles.picture}
      />
      <EmptyView
        title={isExpired ? texts.noExpiredTicketsLabel() : texts.noTicketsLabel()}
        text={isExpired ? texts.noExpiredTicketsSublabel() : texts.noTicketsSublabel()}
        style={styles.texts}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 160, height: 160 },
  texts: { flexGrow: 0, paddingTop: 0 },
})
