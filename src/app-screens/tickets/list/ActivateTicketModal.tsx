import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { Button } from '@/design-system/buttons/Button'
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal'
import type { SheetHandle } from '@/design-system/sheets/sheetModal.types'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { SheetScrollView } from '@/device/bottom-sheet'
import { useFontScale } from '@/device/font-scale'
import { st } from '@/locales'

import { TicketInstance } from './TicketInstance'
import { useActivateTicket } from './useActivateTicket'
import { TicketHelper } from '../rules/TicketHelper'

type Props = {
  /** While there is one, the sheet is open. */
  ticket?: TicketInstanceRecord
  onClose: () => void
  /** Also called when the sheet was closed meanwhile, or its screen left. */
  onActivateSuccess: (ticket: TicketInstanceRecord) => void
}

const tall = ['90%']

/** Says until when a ticket would be valid, before the rider activates it. */
export function ActivateTicketModal({ ticket, onClose, onActivateSuccess }: Props) {
  const sheet = useRef<SheetHandle>(null)
  // Enlarged texts may need more room than there is, and then have to scroll.
  const isEnlarged = useFontScale() > 1
  const [shown, setShown] = useState(ticket)
  // The last one stays in sight while the sheet closes.
  if (ticket && ticket !== shown) setShown(ticket)

  const isOpen = Boolean(ticket)
  useEffect(() => {
    if (isOpen) sheet.current?.present()
    else sheet.current?.close()
  }, [isOpen])

  const content = shown && (
    <Preview ticket={shown} onClose={onClose} onActivateSuccess={onActivateSuccess} />
  )
  return (
    <BottomSheetModal
      ref={sheet}
      label={st.screens.viewTickets.activateTicket()}
      enableDynamicSizing={!isEnlarged}
      snapPoints={tall}
      onDismiss={onClose}
      onModalChange={(index) => index < 0 && onClose()}
    >
      {isEnlarged ? <SheetScrollView>{content}</SheetScrollView> : content}
    </BottomSheetModal>
  )
}

function Preview({ ticket, onClose, onActivateSuccess }: Required<Props>) {
  const texts = st.screens.viewTickets
  const { isBusy, run: activate } = useActivateTicket(ticket.id, onActivateSuccess)
  const expiration = TicketHelper.getTicketExpiration(ticket)
  return (
    <View style={styles.content}>
      <View style={styles.ground}>
        <TicketInstance
          imageUrl={AuthenticatorHelper.organization?.logoUrl}
          ticketInstance={ticket}
          showBottomText={false}
        />
      </View>
      {expiration && (
        <View>
          <Text variant="bodyMedium" color="contentSecondary" textCenter>
            {texts.selectedTicketExpiryDescription()}
          </Text>
          <Text variant="bodyMediumBold" textCenter>
            {expiration}
          </Text>
        </View>
      )}
      <View style={styles.buttons}>
        <Button text={texts.activateTicket()} isLoading={isBusy} onPress={() => activate(ticket)} />
        <Button
          text={texts.rideLater()}
          variant="secondary"
          isDisabled={isBusy}
          onPress={onClose}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  ground: { padding: 16, borderRadius: 16, backgroundColor: ThemeColors.backgroundSecondary },
  buttons: { gap: 8 },
})
