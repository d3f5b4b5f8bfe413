import { NativeObjectType } from '@quillon/api-client/vocabulary/customField'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useCustomFieldsQuery } from '@/app-screens/profile/queries/useCustomFieldsQuery'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { TripAnalyticsHelper } from '../rules/TripAnalyticsHelper'
import type { TripOptionRecord } from '../rules/TripOptionRecord'
import type { TripPaymentValidationResult } from '../rules/TripPaymentValidator'
import { PlanTripStore } from '../stores/PlanTripStore'
import { routeToNextStep } from '../stores/routeToNextStep'

/** Leads on with an option that the rider can pay, through the organisation's questions if it has any. */
export function useContinue(params: PlanTripParams, payment: TripPaymentValidationResult) {
  const customFields = useCustomFieldsQuery(NativeObjectType.Request)
  const { isBusy, run } = useSingleRun()
  const isOpen = useIsOpen()

  async function goOn(option: TripOptionRecord) {
    if (!payment.isValid) {
      const { title, message } = payment.error
      showAlert(title, message, [{ text: st.common.alertOk() }], { cancelable: false })
      return
    }
    try {
      const fields = customFields.data ?? (await customFields.refetch({ throwOnError: true })).data
      if (!isOpen()) return
      TripAnalyticsHelper.trackTripOption(params, option)
      PlanTripStore.setTripOption(option)
      routeToNextStep('Options', { hasQuestions: Boolean(fields?.length) })
    } catch (error) {
      if (isOpen()) ErrorHelper.displayErrorAlert(error)
    }
  }

  const press = useStableHandler((option: TripOptionRecord) => void run(() => goOn(option)))
  return { isBusy, press }
}
