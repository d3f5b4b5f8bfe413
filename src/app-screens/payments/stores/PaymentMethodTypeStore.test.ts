import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { PaymentMethodTypeStoreClass } from './PaymentMethodTypeStore'

const platform = startPlatform({ world: 'many-ways-to-pay' })

test('the first type of each kind is the one that counts', async () => {
  const { agency } = signIn(platform)
  const [card, wallet, nimoca, cash, tickets] = agency.paymentMethodTypes.all
  const copy = (type = card!, fields = {}) =>
    agency.paymentMethodTypes.add({ ...type, ...platform.getWorld().stamp(), ...fields })
  copy()
  agency.paymentMethodTypes.remove(cash!)
  copy(cash, { purchaseButtonEnabled: true, isDefault: false })
  const onBoard = copy(cash, { isDefault: true })

  const store = new PaymentMethodTypeStoreClass()
  await store.fetchPaymentMethodTypes()
  expect([
    store.defaultPaymentMethodType,
    store.cardPaymentMethodType,
    store.walletPaymentMethodType,
    store.nimocaPaymentMethodType,
    store.cashPaymentMethodType,
    store.ticketPaymentMethodType,
  ]).toEqual([onBoard, card, wallet, nimoca, onBoard, tickets])

  expect(store.getAllPaymentProvidersType()).toEqual(['stripe', 'wallet', 'nimoca', 'stripe'])
  expect(store.getAllPaymentProvidersByType('stripe')).toHaveLength(2)
  expect(store.getPaymentProviderByType('wallet')?.config?.clientSafe?.canTopUpFromRider).toBe(true)
})
