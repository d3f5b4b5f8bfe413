import type { Charge } from '@quillon/api-client/records/charge'
import type { Price } from '@quillon/api-client/records/fare'
import { PaymentFlowError, PaymentMethodError } from '@quillon/error-types/paymentErrors'
import { ValidationError } from '@quillon/error-types/requestErrors'

import { addCharge, findCharge, type ChargeUse } from './charges'
import { spend } from './wallet'
import type { Agency, World } from './World'
import { hasRunOut } from '../outside/card-processor/testCards'

/** Either a charge that the app has made, or the method that the platform is to charge. */
export type Payment = { chargeId?: string; paymentMethodId?: string | null }

/**
 * Checks that the payment covers the price and gives back what takes the money, so that nothing is
 * bought or paid by halves. What costs nothing isn't charged.
 */
export function preparePayment(
  world: World,
  agency: Agency,
  rider: { id: string },
  { chargeId, paymentMethodId }: Payment,
  { amount, currency }: Price,
): { paymentMethodId: string | null; take: (use: ChargeUse) => Charge | null } {
  if ((chargeId === undefined) === (paymentMethodId === undefined)) {
    throw new ValidationError('Either chargeId or paymentMethodId must be given')
  }
  if (chargeId) {
    const charge = findCharge(world, agency, rider, chargeId, amount, currency)
    return {
      paymentMethodId: charge.paymentMethodId,
      take: (use) => agency.charges.change(charge, use),
    }
  }
  if (!paymentMethodId) return { paymentMethodId: null, take: () => null }

  const method = agency.paymentMethods.find(paymentMethodId)
  if (method?.userId !== rider.id || method.status !== 'valid') {
    throw new PaymentMethodError(() => 'This payment method cannot be used')
  }
  if (amount === 0) return { paymentMethodId, take: () => null }
  if (hasRunOut(method, world.clock.now())) {
    throw new PaymentMethodError(() => 'Your card has expired.')
  }
  if (!method.supportedPaymentFlows.includes('serverHandled')) throw new PaymentFlowError()
  if (method.brand === 'wallet' && (method.balance ?? 0) < amount) {
    throw new PaymentMethodError(() => 'Your balance is too low')
  }
  return {
    paymentMethodId,
    take(use) {
      const price = { amount, currency, paymentMethodId }
      const charge = addCharge(world, agency, { userId: rider.id, ...price, ...use })
      if (method.brand === 'wallet') spend(world, agency, method, charge)
      return charge
    },
  }
}
