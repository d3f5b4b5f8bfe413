import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { ChargeStatus } from '@quillon/domain-logic/charge'
import type { ReportTransaction } from '@quillon/rider-app-client/reports'

import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { st } from '@/locales'

import type { DetailsInput } from './buildTripDetailsPage'
import {
  getPaymentMethodName,
  getWalletName,
  type PaymentMethodsById,
} from './getPaymentMethodName'
import { buildTable, type Column } from './markup'
import { buildPage, formatDay } from './pageParts'

const texts = st.screens.myTrips.tripReport

export const buildTransactionPage = ({
  transactions,
  currency,
  paymentMethodsById,
  ...page
}: DetailsInput & { transactions: readonly ReportTransaction[] }): string =>
  buildPage({
    ...page,
    title: texts.transactionHistory(),
    content: buildTable(getColumns(currency, paymentMethodsById), transactions),
  })

/** A newer platform may send kinds that have no text yet. */
const describeStatus = ({ type, chargeStatus }: ReportTransaction) =>
  chargeStatus === ChargeStatus.Succeeded
    ? (st.enums.reportsTransactionType[type]?.() ?? type)
    : (st.enums.chargeStatus[chargeStatus]?.() ?? chargeStatus)

function describeType({ walletId, farePassAllocationId, ticketId }: ReportTransaction): string {
  const { farePass, ticket } = st.common.paymentTypes
  if (walletId) return getWalletName()
  if (farePassAllocationId) return farePass()
  if (ticketId) return PaymentMethodTypeStore.ticketPaymentMethodType?.name.trim() || ticket()
  return ''
}

const getColumns = (
  currency: Currency,
  methodsById: PaymentMethodsById,
): Column<ReportTransaction>[] => [
  {
    title: texts.date(),
    className: 'transaction-date',
    valueOf: ({ timestamp }) => formatDay(timestamp),
  },
  { title: texts.status(), className: 'transaction-status', valueOf: describeStatus },
  {
    title: texts.amount(),
    className: 'transaction-fare',
    valueOf: ({ fareAdjusted }) => CurrencyHelper.format(fareAdjusted ?? 0, currency),
  },
  { title: texts.transactionType(), className: 'transaction-type', valueOf: describeType },
  {
    title: texts.paymentMethod(),
    className: 'transaction-payment',
    valueOf: ({ paymentMethodId }) => getPaymentMethodName(paymentMethodId, methodsById),
  },
]
