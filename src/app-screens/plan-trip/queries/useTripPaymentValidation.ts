import { useMemo } from 'react'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useRiderGroupIds } from '@/app-screens/group-memberships/queries/useListGroupMembershipsQuery'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { isPaymentAwaited } from '@/app-screens/payments/stores/paymentReadings'

import type { TripOptionRecord } from '../rules/TripOptionRecord'
import { getAllowedPaymentMethodTypeIds, TripPaymentValidator } from '../rules/TripPaymentValidator'
import { ServiceStore } from '../stores/ServiceStore'

type Option = TripOptionRecord | null | undefined

/* Observers also learn what the stores load later. */

export function useTripPaymentValidation(option: Option, params: PlanTripParams) {
  const { paymentMethods } = PaymentMethodStore
  const { paymentMethodTypes } = PaymentMethodTypeStore
  const { servicesMap } = ServiceStore
  const { data: riderGroupIds } = useRiderGroupIds()
  const isAwaited = isPaymentAwaited()
  return useMemo(
    () => TripPaymentValidator.validate(option, params, riderGroupIds),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the stores are read again when they change
    [option, params, riderGroupIds, paymentMethods, paymentMethodTypes, servicesMap, isAwaited],
  )
}

export function useAllowedPaymentMethodTypeIds(option: Option) {
  const { servicesMap } = ServiceStore
  const isAwaited = isPaymentAwaited()
  return useMemo(
    () => getAllowedPaymentMethodTypeIds(option),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the store is read again when it changes
    [option, servicesMap, isAwaited],
  )
}
