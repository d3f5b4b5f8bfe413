import type { Currency } from '@quillon/currency/Currency'
import type { RiderType } from '@quillon/domain-logic/rider'

import type { ChargeStub } from './charge'
import type { PaymentMethod } from './paymentMethod'
import type { StoredRecord } from './storedRecord'
import type { RiderExportStub } from './user'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type {
  FarePassAllocationStatus,
  FarePassCalendarPeriod,
  FarePassStatus,
  FarePassType,
} from '../vocabulary/farePass'

export type FarePass = StoredRecord & {
  /** For passes valid for some days. */
  validDaysCount: number | null
  /** For stored value: the credit, in minor units. */
  amount: number | null
  calendarPeriod?: FarePassCalendarPeriod | null
  /** Seconds from midnight on the day after the period. */
  expiryTime?: number | null
  /** From this day of the month on, a purchase counts for the next period. */
  purchaseRolloverDay?: number | null
  /** The only riders that it is for; null for all. */
  riderTypeRestriction: RiderType | null
  name: string
  description: string
  cost: number
  currency: Currency
  type: FarePassType
  status: FarePassStatus
  color: string
  simpleTermsOfUse: string
  termsOfUseUrl: string
  activeAllocationCount: number
  availableToInterfaces?: FarePassInterface[]
}

/** A pass that a rider bought, with a copy of the pass as it was then. */
export type FarePassAllocation = {
  id: string
  createdAt: number
  status: FarePassAllocationStatus
  farePass: Omit<FarePass, 'createdAt' | 'updatedAt' | 'activeAllocationCount'>
  paymentMethod?:
    | (Pick<PaymentMethod, 'id' | 'brand' | 'connectedAccountType'> & {
        last4Digits: string | null
        balance: number | null
      })
    | null
  /** Stored value used so far. */
  amountRedeemed: number
  timesRedeemed: number
  userId: string
  farePassId: string
  chargeId: string | null
  notes: string | null
  startTs: number | null
  endTs: number | null
  creatorId: string | null
  createdInterface: FarePassInterface
  lastRedeemedTs?: number | null
  user: RiderExportStub
  charge?: ChargeStub | null
}

type FarePassInterface = Extract<
  CreatedInterface,
  'adminInterface' | 'riderInterface' | 'riderWebInterface'
>
