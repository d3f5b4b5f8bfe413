import { useNavigation } from 'expo-router'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { FocusPreservedButton } from '@/design-system/buttons/FocusPreservedButton'
import { column } from '@/design-system/layout/column'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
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
  const { bottom } = useSafeAreaInsetsWithDefault()
  const [logoUrl] = useState(() => AuthenticatorHelper.getOrganization().logoUrl)
  const [tab, setTab] = useState<TicketListTab>(TicketListTab.Purchased)
  const [toActivate, setToActivate] = useState<TicketInstanceRecord>()
  const navigation = useNavigation()
  const query = useListTickets()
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
    <View style={styles.screen}>
      <LargeTitleScrollFlatList
        title={texts.title()}
        isDismissible
        style={styles.screen}
        contentContainerStyle={styles.content}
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
      />
      {tab === TicketListTab.Purchased && (
        <ButtonWrapper styles={{ paddingBottom: bottom }}>
          <FocusPreservedButton
            id="buy-tickets"
            text={texts.buyTickets()}
            onPress={() => routeTo('TicketSelect')}
          />
        </ButtonWrapper>
      )}
      <ActivateTicketModal
        ticket={toActivate}
        onClose={() => setToActivate(undefined)}
        onActivateSuccess={showActivated}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
  content: { ...column, paddingBottom: 16 },
  ticket: { marginTop: 16 },
})
