import type { FarePass, FarePassAllocation } from '@quillon/api-client/records/farePass'
import { FarePassAllocationStatus, FarePassType } from '@quillon/api-client/vocabulary/farePass'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { moment } from '@quillon/time/moment'
import { Time } from '@quillon/time/Time'

import { st } from '@/locales'

/** Riders may buy a pass that they hold: they renew it early. */
export const isFarePassPurchasable = ({ type }: Pick<FarePass, 'type'>) =>
  type !== FarePassType.CalendarBased

export type FarePassTab = Extract<FarePassAllocationStatus, 'active' | 'expired'>

/** Whatever can't be used any more stands with the expired passes. */
export const filterByTab = (passes: readonly FarePassAllocation[], tab: FarePassTab) =>
  passes.filter(({ status }) => (status === 'active') === (tab === 'active'))

/** In the rider's own zone. */
export const formatDateTs = (ts?: number | null) => (ts ? moment.unix(ts).format('LL LT') : '')

/** What a card says of a held pass's worth; the second line explains the first. */
type PassWorth = { text: string; details?: string }

export function describeWorth(held: FarePassAllocation): PassWorth | undefined {
  const { farePass, endTs } = held
  if (farePass.type === FarePassType.TimeBased && endTs) return toWorth(describeEnd(held, endTs))
  if (farePass.type === FarePassType.StoredValue && farePass.amount) {
    return describeCredit(held, farePass.amount)
  }
  return undefined
}

const toWorth = (text: string | undefined) => (text ? { text } : undefined)

/** Undefined for a status that the platform has learnt since. */
const getStatusName = (status: FarePassAllocationStatus): string | undefined =>
  st.components.farePass.status[status]?.()

function describeEnd({ status }: FarePassAllocation, endTs: number) {
  const texts = st.components.farePass
  const date = formatDateTs(endTs)
  if (endTs > Time.getNowTs()) return texts.expires({ date })
  return status === 'active' ? texts.expired({ date }) : getStatusName(status)
}

function describeCredit(
  { status, farePass: { currency }, amountRedeemed = 0 }: FarePassAllocation,
  amount: number,
): PassWorth | undefined {
  const texts = st.components.farePass
  const left = amount - amountRedeemed
  if (left === 0) return { text: texts.status.depleted() }
  if (status !== 'active') return toWorth(getStatusName(status))
  const total = CurrencyHelper.format(amount, currency)
  return {
    text: CurrencyHelper.format(left, currency),
    details: texts.remainingBalance({ total }),
  }
}
