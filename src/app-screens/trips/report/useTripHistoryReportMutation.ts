import { useMutation } from '@tanstack/react-query'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { PaymentProviderType } from '@quillon/api-client/vocabulary/paymentProvider'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { RiderAppClientBuilder } from '@/app-core/clients/RiderAppClientBuilder'
import { busySeconds } from '@/app-core/clients/timeouts'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useRiderGroupIds } from '@/app-screens/group-memberships/queries/useListGroupMembershipsQuery'
import { isPaymentMethodTypeEnabledForRider } from '@/app-screens/payments/rules/paymentTypeRules'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'

import { TripReportGenerator } from './document/TripReportGenerator'
import { TripReportPrinter } from './TripReportPrinter'

type Period = { from: number; to: number }

/** Makes the report of a period, in Unix seconds, and prints it. */
export function useTripHistoryReportMutation() {
  const { data: groupIds = [] } = useRiderGroupIds()
  return useMutation({
    async mutationFn(period: Period) {
      const { organization, rider } = AuthenticatorHelper
      if (!organization || !rider) throw new Error('Rider context missing for trip history report')

      const { trips, transactions, methods } = await load(period)
      const document = new TripReportGenerator({
        ...period,
        organizationName: organization.name,
        rider: {
          firstName: rider.firstName ?? '',
          lastName: rider.lastName ?? '',
          id: rider.externalNumericId ? String(rider.externalNumericId) : undefined,
        },
        currency: organization.currency,
        trips,
        transactions,
        walletBalance: getWalletBalance(methods, groupIds),
        paymentMethodsById: new Map(methods.map((method) => [method.id, method])),
      }).generate()
      return { html: document.html, file: await TripReportPrinter.saveToFile(document) }
    },
  })
}

async function load(query: Period) {
  // The platform has to put it together first.
  const { reports } = RiderAppClientBuilder.build({ timeoutSeconds: busySeconds })
  const [trips, transactions, methods] = await Promise.all([
    reports.trips.list({ query }),
    reports.transactions.list({ query }),
    // Also those that are archived by now: trips were paid with them.
    ApiClientBuilder.build().paymentMethods.list({}, true),
  ])
  return {
    trips: trips.body.trips,
    transactions: transactions.body.transactions,
    methods: methods.data,
  }
}

/** Nothing for riders who have no wallet and can't get one. */
function getWalletBalance(methods: readonly PaymentMethod[], groupIds: readonly string[]) {
  const wallet = methods.find(
    ({ connectedAccountType, status }) => connectedAccountType === 'wallet' && status === 'valid',
  )
  if (typeof wallet?.balance === 'number') return wallet.balance
  const provider = PaymentMethodTypeStore.getPaymentProviderByType(PaymentProviderType.Wallet)
  const canHaveOne =
    provider?.config?.clientSafe?.canTopUpFromRider &&
    isPaymentMethodTypeEnabledForRider(PaymentMethodTypeStore.walletPaymentMethodType, groupIds)
  return canHaveOne ? 0 : undefined
}
