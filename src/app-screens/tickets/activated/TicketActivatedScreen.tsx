import { ScrollView, StyleSheet, View } from 'react-native'

import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { dismissTo, routeBack } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { useTicks } from '@/app-core/time/useTicks'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { RoundButton } from '@/design-system/buttons/RoundButton'
import { column } from '@/design-system/layout/column'
import { Page } from '@/design-system/layout/Page'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Heading } from '@/design-system/text/Heading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { TicketInstanceActivated } from './TicketInstanceActivated'
import { useGetTicket } from '../queries/tickets'
import { TicketHelper } from '../rules/TicketHelper'

/** A ticket in full size, for the driver. */
export function TicketActivatedScreen({ id }: { id: string }) {
  const texts = st.screens.viewActivatedTicket
  const query = useGetTicket(id)
  const isInactive = query.data && TicketHelper.getTicketStatus(query.data) === 'inactive'
  // What is known may be older than the activation.
  const mustBeActivated = isInactive && !query.isFetching
  useFocusCallback(() => {
    if (mustBeActivated) dismissTo('TicketList')
  }, [mustBeActivated])

  return (
    <Page style={styles.screen}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        <LoadedContent query={{ ...query, data: isInactive ? undefined : query.data }}>
          {(ticket) => <ForDriver ticket={ticket} />}
        </LoadedContent>
      </ScrollView>
      <RoundButton
        icon="xmark"
        iconColor={ThemeColors.contentInvertedPrimary}
        accessibilityRole="button"
        aria-label={texts.goBack()}
        onPress={routeBack}
        style={styles.close}
      />
    </Page>
  )
}

function ForDriver({ ticket }: { ticket: TicketInstanceRecord }) {
  useTicks(MINUTE_IN_MS)
  return (
    <View style={styles.ticket}>
      {TicketHelper.getTicketStatus(ticket) === 'active' && (
        <Heading variant="bodyMedium" color="contentSecondary" textCenter>
          {st.screens.viewActivatedTicket.showTicket()}
        </Heading>
      )}
      <TicketInstanceActivated
        imageUrl={AuthenticatorHelper.organization?.logoUrl}
        ticketInstance={ticket}
      />
    </View>
  )
}

const closeSize = 56

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundTertiary },
  scroller: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
  ticket: { ...column, gap: 16 },
  close: {
    alignSelf: 'center',
    width: closeSize,
    height: closeSize,
    borderRadius: closeSize / 2,
    backgroundColor: ThemeColors.interactiveHighContrast,
  },
})
