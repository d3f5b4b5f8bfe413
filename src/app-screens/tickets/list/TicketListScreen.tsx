import { useNavigation } from 'expo-router'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { FocusPreservedButton } from '@/design-system/buttons/FocusPreservedButton'
import { column } from '@/design-system/layout/column'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { ActivateTicketModal } from './ActivateTicketModal'
import { TicketInstance } from './TicketInstance'
import { TicketListEmpty } from './TicketListEmpty'
import { TicketListSegmentControl } from './TicketListSegmentControl'
import { useListTickets } from '../queries/tickets'
import { getTicketsOfTab, TicketListTab } from '../rules/ticketTabs'

const open = ({ id }: { id: string }) => routeTo('TicketView', { params: { id } })

/** The rider's tickets: those that are still good for a ride, and those that were. */
export function TicketListScreen() {
  const texts = st.screens.viewTickets
  const [logoUrl] = useState(() => AuthenticatorHelper.getOrganization().logoUrl)
  const [tab, setTab] = useState<TicketListTab>(TicketListTab.Purchased)
  const [toActivate, setToActivate] = useState<TicketInstanceRecord>()
  const navigation = useNavigation()
  const query = useListTickets()
  const canBuy = tab === TicketListTab.Purchased
  const tickets = useMemo(() => getTicketsOfTab(query.data ?? [], tab), [query.data, tab])

  function press(ticket: TicketInstanceRecord) {
    if (ticket.status === 'active') open(ticket)
    else if (ticket.status === 'inactive') setToActivate(ticket)
  }
  const showActivated = useStableHandler((ticket: TicketInstanceRecord) => {
    // The rider may have gone on by now, or look at another one.
    if (!navigation.isFocused() || (toActivate && toActivate.id !== ticket.id)) return
    setToActivate(undefined)
    open(ticket)
  })

  return (
    <>
      <LargeTitleScrollFlatList
        title={texts.title()}
        isDismissible
        contentContainerStyle={[column, canBuy && styles.aboveButton]}
        ListHeaderComponent={<TicketListSegmentControl activeTab={tab} onChange={setTab} />}
        ListEmptyComponent={
          query.data ? <TicketListEmpty tab={tab} /> : <LoadedContent query={query} />
        }
        data={tickets}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.ticket}>
            <TicketInstance imageUrl={logoUrl} ticketInstance={item} onPress={() => press(item)} />
          </View>
        )}
        footer={
          canBuy && (
            <ButtonWrapper>
              <FocusPreservedButton
                id="buy-tickets"
                text={texts.buyTickets()}
                onPress={() => routeTo('TicketSelect')}
              />
            </ButtonWrapper>
          )
        }
      />
      <ActivateTicketModal
        ticket={toActivate}
        onClose={() => setToActivate(undefined)}
        onActivateSuccess={showActivated}
      />
    </>
  )
}

const styles = StyleSheet.create({
  aboveButton: { paddingBottom: 16 },
  ticket: { marginTop: 16 },
})
