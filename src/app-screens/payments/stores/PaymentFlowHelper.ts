import type { NewCharge, PaymentReference } from '@quillon/api-client/client/charges'
import type { Price } from '@quillon/api-client/records/fare'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { PaymentFlow } from '@quillon/api-client/vocabulary/paymentMethod'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { addRemark, withRemark } from '@/app-core/errors/remarks'
import { st } from '@/locales'

import { SessionCharges, type PaidCharge } from './SessionCharges'
import { getStripeAccountId, getStripeConfig, getStripePublishableKey } from './stripeConfiguration'
import { describeCharges } from '../rules/describeCharges'
import {
  buildPaymentFailure,
  PaymentFailureType,
  PaymentFlowExpectedError,
  showPaymentFailure,
  type PaymentFailureReason,
  type PurchaseResult,
} from '../rules/paymentFailure'

/** `offer` names what costs this: refused at its price, it isn't charged for again. */
type OfferPrice = Price & { offer?: string }

/** What a leg of a journey costs. */
type LegPrice = Price & { estimateId: string }

/** What pays for a journey: a charge for each leg that costs something, or a saved method. */
export type JourneyPayment =
  { charges: { chargeId: string; estimateId: string }[] } | { paymentMethodId: string | null }

/** Null pays on board. */
type Method = Pick<PaymentMethod, 'id' | 'supportedPaymentFlows'> | null

let sessionCharges: SessionCharges | undefined

function getCharges(): SessionCharges {
  if (!sessionCharges?.isSameSession()) sessionCharges = new SessionCharges()
  return sessionCharges
}

/**
 * Pays for what riders buy. Some methods are charged by the platform, together with the purchase; with
 * others the app makes a charge first, to which the rider may have to consent, and buys with that.
 *
 *     const pass = await doOnce({
 *       name: 'buy a fare pass',
 *       pay: async (buy) => getPurchased(await PaymentFlowHelper.purchase(method, price, buy)),
 *       send: (act, payment) => act.farePassAllocations.post({ farePassId, ...payment }),
 *       …
 *     })
 *
 * Failures that nobody expects are thrown. A charge that has bought nothing pays for the next attempt at
 * the same price.
 */
export const PaymentFlowHelper = {
  getStripeConfig,
  getStripePublishableKey,
  getStripeAccountId,
  throwPaymentFailureReasonAlert: showPaymentFailure,

  async purchase<Value>(
    method: Method,
    { amount, currency, offer }: OfferPrice,
    buy: (payment: PaymentReference) => Promise<Value>,
  ): Promise<PurchaseResult<Value>> {
    if (!isCharged(method, amount)) return buyWith([], () => buy(refer(method)))
    const price = { amount, currency, paymentMethodId: method.id }
    return payAndBuy([price], [offer], ([charge]) => buy({ chargeId: charge!.chargeId }))
  },

  async purchaseJourney<Value>(
    method: Method,
    legs: readonly LegPrice[],
    buy: (payment: JourneyPayment) => Promise<Value>,
  ): Promise<PurchaseResult<Value>> {
    const charged = legs.filter(({ amount }) => isCharged(method, amount))
    if (!method || !charged.length) return buyWith([], () => buy(refer(method)))
    const offers = charged.map(({ estimateId }) => estimateId)
    return payAndBuy(
      charged.map(({ amount, currency }) => ({ amount, currency, paymentMethodId: method.id })),
      offers,
      (paid) =>
        buy({
          charges: paid.map(({ chargeId }, index) => ({ chargeId, estimateId: offers[index]! })),
        }),
    )
  },
}

const isCharged = (method: Method, amount: number): method is NonNullable<Method> =>
  amount > 0 && Boolean(method?.supportedPaymentFlows.includes(PaymentFlow.ClientHandled))

const refer = (method: Method) => ({ paymentMethodId: method?.id ?? null })

const priceHasChanged = () =>
  ({ success: false, reason: buildPaymentFailure(PaymentFailureType.PriceChange) }) as const

/** What the rider hasn't consented to is expected; any other failure of a charge has words of its own. */
async function payAndBuy<Value>(
  prices: readonly NewCharge[],
  offers: readonly (string | undefined)[],
  buy: (paid: readonly PaidCharge[]) => Promise<Value>,
): Promise<PurchaseResult<Value>> {
  if (offers.some(getCharges().isOutdated)) return priceHasChanged()
  let paid: PaidCharge[]
  try {
    paid = await getCharges().payAll(prices)
  } catch (error) {
    if (!(error instanceof PaymentFlowExpectedError)) throw error
    const { type, message } = error.reason
    return { success: false, reason: explain(error, type, message) }
  }
  return buyWith(paid, () => buy(paid), offers)
}

async function buyWith<Value>(
  paid: PaidCharge[],
  buy: () => Promise<Value>,
  offers: readonly (string | undefined)[] = [],
): Promise<PurchaseResult<Value>> {
  const charges = getCharges()
  try {
    const value = await buy()
    charges.endWithSuccess(paid)
    return { success: true, value }
  } catch (error) {
    const canPayAgain = charges.endWithFailure(paid, error, offers)
    if (paid.length && canPayAgain !== undefined) {
      addRemark(error, describeCharges(paid, canPayAgain))
    }
    return { success: false, reason: explainOrThrow(error, paid.length > 0) }
  }
}

function explain(error: unknown, type: PaymentFailureType, text?: string): PaymentFailureReason {
  const reason = buildPaymentFailure(type, text)
  return { ...reason, message: withRemark(error, reason.message) }
}

function explainOrThrow(error: unknown, isPaid: boolean): PaymentFailureReason {
  switch (ErrorHelper.getNetworkErrorName(error)) {
    case 'InsufficientChargeError':
      return explain(error, PaymentFailureType.PriceChange)
    case 'PaymentMethodError': {
      // The usual text says that nothing was charged.
      const { paymentErrorMethodRefused, paymentErrorPaymentMethod } = st.payments
      const usual = isPaid ? paymentErrorMethodRefused() : paymentErrorPaymentMethod()
      return explain(
        error,
        PaymentFailureType.PaymentMethodError,
        ErrorHelper.getMessage(error, usual),
      )
    }
    default:
      throw error
  }
}
