import type { PaymentReference } from '@quillon/api-client/client/charges'
import type { Price } from '@quillon/api-client/records/fare'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import { PaymentFlow } from '@quillon/api-client/vocabulary/paymentMethod'

import { SessionEndedError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'

import { SessionCharges, type PaidCharge } from './SessionCharges'
import { getStripeAccountId, getStripeConfig, getStripePublishableKey } from './stripeConfiguration'
import {
  buildPaymentFailure,
  PaymentFailureType,
  PaymentFlowExpectedError,
  showPaymentFailure,
  type PaymentFailureReason,
} from '../rules/paymentFailure'

/** Without success, why: for the rider to read. */
type PurchaseResult<Value> =
  { success: true; value: Value } | { success: false; reason: PaymentFailureReason }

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
 *     const what = `book ${estimateId}`
 *     const earlier = await lookForEarlier<Request>(what)
 *     if (earlier) return earlier
 *     const method = await findPaymentMethod(paymentMethodId)
 *     const result = await PaymentFlowHelper.purchase(method, price, (payment) =>
 *       doOnce(what, { send: () => book({ ...trip, ...payment }), look: findBookedRide }),
 *     )
 *     if (!result.success) throw new PaymentFlowExpectedError(result.reason)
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
    { amount, currency }: Price,
    buy: (payment: PaymentReference) => Promise<Value>,
  ): Promise<PurchaseResult<Value>> {
    if (!isCharged(method, amount)) return buyWith([], () => buy(refer(method)))
    let paid: PaidCharge[]
    try {
      paid = await getCharges().payAll([{ amount, currency, paymentMethodId: method.id }])
    } catch (error) {
      if (error instanceof PaymentFlowExpectedError) return { success: false, reason: error.reason }
      throw error
    }
    return buyWith(paid, () => buy({ chargeId: paid[0]!.chargeId }))
  },

  async purchaseJourney<Value>(
    method: Method,
    legs: readonly LegPrice[],
    buy: (payment: JourneyPayment) => Promise<Value>,
  ): Promise<PurchaseResult<Value>> {
    const charged = legs.filter(({ amount }) => isCharged(method, amount))
    if (!method || !charged.length) return buyWith([], () => buy(refer(method)))
    let paid: PaidCharge[]
    try {
      paid = await getCharges().payAll(
        charged.map(({ amount, currency }) => ({ amount, currency, paymentMethodId: method.id })),
      )
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      Logger.warn('Failed to charge the rides of a journey', { error })
      // The rider may have paid for the first leg, which no other text admits.
      return { success: false, reason: buildPaymentFailure(PaymentFailureType.HandleActionError) }
    }
    const charges = paid.map(({ chargeId }, index) => ({
      chargeId,
      estimateId: charged[index]!.estimateId,
    }))
    return buyWith(paid, () => buy({ charges }))
  },
}

const isCharged = (method: Method, amount: number): method is NonNullable<Method> =>
  amount > 0 && Boolean(method?.supportedPaymentFlows.includes(PaymentFlow.ClientHandled))

const refer = (method: Method) => ({ paymentMethodId: method?.id ?? null })

async function buyWith<Value>(
  paid: PaidCharge[],
  buy: () => Promise<Value>,
): Promise<PurchaseResult<Value>> {
  const charges = getCharges()
  try {
    const value = await buy()
    charges.endWithSuccess(paid)
    return { success: true, value }
  } catch (error) {
    charges.endWithFailure(paid, error)
    return { success: false, reason: explainOrThrow(error) }
  }
}

function explainOrThrow(error: unknown): PaymentFailureReason {
  switch (ErrorHelper.getNetworkErrorName(error)) {
    case 'InsufficientChargeError':
      return buildPaymentFailure(PaymentFailureType.PriceChange)
    case 'PaymentMethodError': {
      const { message } = buildPaymentFailure(PaymentFailureType.PaymentMethodError)
      return buildPaymentFailure(
        PaymentFailureType.PaymentMethodError,
        ErrorHelper.getMessage(error, message),
      )
    }
    default:
      throw error
  }
}
