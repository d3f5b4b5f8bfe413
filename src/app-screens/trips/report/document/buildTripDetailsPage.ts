import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import type { ReportTrip } from '@quillon/rider-app-client/reports'

import { getStatusName } from '@/app-screens/booked-trips/rules/rideStatus'
import { riderTypeToString } from '@/app-screens/plan-trip/rules/partyNames'
import { st } from '@/locales'

import { getPaymentMethodName, type PaymentMethodsById } from './getPaymentMethodName'
import { buildTable, type Column } from './markup'
import { buildPage, formatClock, formatDay, type PageInput } from './pageParts'

const texts = st.screens.myTrips.tripReport

export type DetailsInput = PageInput & {
  currency: Currency
  paymentMethodsById: PaymentMethodsById
}

export const buildTripDetailsPage = ({
  trips,
  currency,
  paymentMethodsById,
  ...page
}: DetailsInput & { trips: readonly ReportTrip[] }): string =>
  buildPage({
    ...page,
    title: texts.tripHistoryDetail(),
    content: buildTable(getColumns(currency, paymentMethodsById), trips),
  })

const describeRiders = ({ riders }: ReportTrip) =>
  riders.map((group) => `${riderTypeToString(group)}: ${group.count}`).join(', ')

const getColumns = (currency: Currency, methodsById: PaymentMethodsById): Column<ReportTrip>[] => [
  {
    title: texts.date(),
    className: 'trip-date',
    valueOf: ({ requestedPickupTs }) => formatDay(requestedPickupTs),
  },
  { title: texts.tripId(), className: 'trip-id', valueOf: ({ tripId }) => tripId },
  {
    title: texts.status(),
    className: 'trip-status',
    valueOf: ({ status }) => getStatusName(status),
  },
  {
    title: texts.requestedPickupTime(),
    className: 'trip-time',
    valueOf: ({ requestedPickupTs }) => formatClock(requestedPickupTs),
  },
  {
    title: texts.pickupTime(),
    className: 'trip-time',
    valueOf: ({ pickupCompletedTs }) => formatClock(pickupCompletedTs),
  },
  {
    title: texts.requestedDropoffTime(),
    className: 'trip-time',
    valueOf: ({ requestedDropoffTs }) => formatClock(requestedDropoffTs),
  },
  {
    title: texts.dropoffTime(),
    className: 'trip-time',
    valueOf: ({ dropoffCompletedTs }) => formatClock(dropoffCompletedTs),
  },
  {
    title: texts.pickupAddress(),
    className: 'trip-address',
    valueOf: ({ pickupAddress }) => pickupAddress,
  },
  {
    title: texts.dropoffAddress(),
    className: 'trip-address',
    valueOf: ({ dropoffAddress }) => dropoffAddress,
  },
  { title: texts.riders(), className: 'trip-riders', valueOf: describeRiders },
  {
    title: texts.fare(),
    className: 'trip-fare',
    valueOf: ({ fareTotal }) => CurrencyHelper.format(fareTotal ?? 0, currency),
  },
  {
    title: texts.paymentMethod(),
    className: 'trip-payment',
    valueOf: ({ paymentMethodId }) => getPaymentMethodName(paymentMethodId, methodsById),
  },
]
