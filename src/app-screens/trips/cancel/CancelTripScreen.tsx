import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RequestCancellationReason } from '@quillon/api-client/vocabulary/cancellation'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { routeDismiss } from '@/app-core/routing/navigation'
import type { TripType } from '@/app-core/routing/tripVocabulary'
import { TooLateToCancelError } from '@/app-screens/booked-trips/stores/cancelRide'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { TextField } from '@/design-system/fields/TextField'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { cancelTrip } from './cancelTrip'
import { ReasonTags } from './ReasonTags'

type Props = { type: TripType; id: string; hasRelatedTrip?: boolean; returnTo?: string }

/** Asks why, and cancels a booked trip. */
export function CancelTripScreen({ type, id, hasRelatedTrip = false, returnTo }: Props) {
  const texts = st.screens.requestCancellation
  const leadOn = useLeadOn()
  const [reason, setReason] = useState<RequestCancellationReason | null>(null)
  const [notes, setNotes] = useState('')
  const { isBusy, run } = useSingleRun()
  const needsComment = reason === RequestCancellationReason.Other

  async function cancel() {
    if (!reason) return
    if (hasRelatedTrip) await remindOfReturnTrip()
    try {
      await cancelTrip(type, id, { reason, notes })
    } catch (error) {
      if (!(error instanceof TooLateToCancelError)) {
        Logger.error('Error while cancelling trip', { error, extra: { type, id } })
      }
      return ErrorHelper.displayErrorAlert(error)
    }
    leadOn(() => routeDismiss(returnTo))
  }

  return (
    <LargeTitleScrollView
      title={texts.description()}
      isDismissible
      showCloseButton
      style={styles.screen}
      footer={
        <ButtonWrapper>
          <Button
            text={texts.confirmCancellation()}
            variant="primaryDanger"
            isDisabled={!reason || (needsComment && !notes)}
            isLoading={isBusy}
            onPress={() => void run(cancel)}
          />
        </ButtonWrapper>
      }
    >
      <View style={styles.form}>
        <ReasonTags selectedReason={reason} onReasonChange={setReason} />
        <TextField
          label={texts.commentLabel()}
          placeholder={texts.commentPlaceholder()}
          accessibilityLabel={st.common.inputText()}
          value={notes}
          onChange={setNotes}
          required={needsComment}
          multiline
        />
      </View>
    </LargeTitleScrollView>
  )
}

/** Ends once the rider has read it. */
function remindOfReturnTrip() {
  const { title, message } = st.screens.requestCancellation.returnTripWarning
  return new Promise<void>((resolve) => {
    showAlert(title(), message(), [{ text: st.common.alertOk(), onPress: () => resolve() }], {
      cancelable: false,
    })
  })
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundPrimary },
  form: { gap: 24, paddingTop: 16, paddingHorizontal: 16 },
})
