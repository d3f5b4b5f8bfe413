import { NativeObjectType } from '@quillon/api-client/vocabulary/customField'

import { useIsAwaited } from '@/app-core/queries/useIsAwaited'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useCustomFieldsQuery } from '@/app-screens/profile/queries/useCustomFieldsQuery'
import { hasInput } from '@/design-system/forms/FormFieldDefinition'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { TripAnalyticsHelper } from '../rules/TripAnalyticsHelper'
import type { TripOptionRecord } from '../rules/TripOptionRecord'
import type { TripPaymentValidationResult } from '../rules/TripPaymentValidator'
import { PlanTripStore } from '../stores/PlanTripStore'
import { routeToNextStep } from '../stores/routeToNextStep'

/**
 * Leads on with an option that the rider can pay, through the organisation's questions if it has any. Those
 * that come late are asked before the booking.
 */
export function useContinue(params: PlanTripParams, payment: TripPaymentValidationResult) {
  const customFields = useCustomFieldsQuery(NativeObjectType.Request)
  const areQuestionsAwaited = useIsAwaited(customFields)

  const press = useStableHandler((option: TripOptionRecord) => {
    if (!payment.isValid) {
      const { title, message } = payment.error
      showAlert(title, message, [{ text: st.common.alertOk() }], { cancelable: false })
      return
    }
    TripAnalyticsHelper.trackTripOption(params, option)
    PlanTripStore.setTripOption(option)
    routeToNextStep('Options', { hasQuestions: customFields.data?.some(hasInput) })
  })
  return { isBusy: areQuestionsAwaited, press }
}
