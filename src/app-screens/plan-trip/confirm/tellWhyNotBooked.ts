import { OutcomeUnknownError, SessionEndedError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { PaymentFlowExpectedError } from '@/app-screens/payments/rules/paymentFailure'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { BookTripDismissedError } from '../booking/showCallToBookAlert'

export function tellWhyNotBooked(error: Error) {
  // The rider chose to read on, or has signed out.
  if (error instanceof BookTripDismissedError || error instanceof SessionEndedError) return
  if (error instanceof PaymentFlowExpectedError) return error.showAlert()

  Logger.error('Error while booking trip', { error })
  if (error instanceof OutcomeUnknownError && !error.isPayment) {
    showAlert(
      st.screens.estimateConfirm.outcomeUnknownTitle(),
      st.screens.estimateConfirm.outcomeUnknownContent(),
      [{ text: st.common.alertOk() }],
      { cancelable: false },
    )
  } else ErrorHelper.displayErrorAlert(error)
}
