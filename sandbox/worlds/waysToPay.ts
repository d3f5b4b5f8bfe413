import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import {
  addCard,
  addPaymentMethod,
  addPaymentMethodType,
  addWallet,
  addWalletType,
} from './builders/payment'
import { addPromo, giveRider } from './builders/promo'
import type { Agency, World } from '../core/World'
import { testCards } from '../outside/card-processor/testCards'

const day = 24 * 60 * 60

/** A saved method of every kind, cash on board, and promotions. */
export function addWaysToPay(world: World, agency: Agency, rider: RiderMeResponse) {
  agency.organization.featureFlags.push('promos')
  const [cards] = agency.paymentMethodTypes.all
  addWallet(world, agency, rider, addWalletType(world, agency), 2000)
  const nimoca = addPaymentMethodType(world, agency, {
    name: 'nimoca',
    description: 'Charged to your nimoca card',
    paymentProvider: { type: 'nimoca' },
  })
  addPaymentMethodType(world, agency, {
    name: 'Cash',
    description: 'Paid to the driver',
    isDefault: true,
  })
  addCard(world, agency, rider, cards!, {
    default: false,
    brand: 'mastercard',
    last4Digits: testCards.asksForConsent,
  })
  addPaymentMethod(world, agency, rider, cards!, { brand: 'sepa', last4Digits: '3000' })
  addPaymentMethod(world, agency, rider, nimoca, { externalId: 'NR2026A4711B0815C' })

  const rides = addPromo(world, agency, {
    code: 'FIVE',
    description: 'Five free rides',
    limitRides: 5,
  })
  const money = addPromo(world, agency, {
    code: 'HELLO',
    description: 'A warm welcome',
    maxAmount: 1000,
  })
  // So many that those in use are on a later page.
  for (let month = 1; month <= 12; month++) {
    giveRider(world, agency, rider, money, {
      status: 'expired',
      expiryTs: world.clock.now() - month * 30 * day,
      promoId: null,
    })
  }
  giveRider(world, agency, rider, rides, { usesRedeemed: 4 })
}
