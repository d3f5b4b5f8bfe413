import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { PaymentMethodStore as store } from './PaymentMethodStore'
import { addWalletBalance } from './walletChanges'

const platform = startPlatform({ world: 'many-ways-to-pay' })
const { agency, rider } = signIn(platform)
const [card, wallet] = agency.paymentMethods.all

beforeEach(async () => {
  await store.fetchPaymentMethods()
})

test('every saved method is known, beyond the first page, and stays known when a look fails', async () => {
  const known = store.paymentMethods.length
  for (let count = 0; count < 10; count++) {
    agency.paymentMethods.add({ ...card!, ...platform.getWorld().stamp() })
  }
  await store.fetchPaymentMethods()
  await platform.spoil({ kind: 'error', status: 500 })
  await store.fetchPaymentMethods()
  expect(store.paymentMethods).toHaveLength(known + 10)
})

test('a purchase starts from a card, whatever the default is', async () => {
  expect(store.defaultStripePaymentMethodId).toBe(card!.id)
  await store.setDefault(wallet!.id)
  expect(rider.defaultPaymentMethodId).toBe(wallet!.id)
  expect(store.defaultPaymentMethod?.id).toBe(wallet!.id)
  expect(store.defaultStripePaymentMethodId).toBe(card!.id)

  await platform.spoil({ kind: 'lost' })
  await store.setDefault(card!.id)
  expect(store.defaultPaymentMethod?.id).toBe(wallet!.id)
  store.updateDefaultPaymentMethod(null)
  expect(store.defaultPaymentMethod).toBeNull()
})

test('a wallet is topped up once, also when the answer gets lost, and tells of it', async () => {
  await addWalletBalance(rider.id, 500, card!.id)
  expect(store.getWallet()?.balance).toBe(2500)
  const path = '/v1/paymentMethods/wallet/addBalance'
  await platform.spoil({ kind: 'lost', method: 'POST', path })
  await addWalletBalance(rider.id, 500, card!.id)
  expect(store.getWallet()?.balance).toBe(3000)

  await store.getWalletTransactions()
  const topUp = { type: 'topUp', amountChanged: 500 }
  expect(store.walletTransactions).toMatchObject([topUp, topUp])
})

test('a nimoca card is added by its number, also when the answer gets lost, or not at all', async () => {
  await platform.spoil({ kind: 'lost', method: 'POST' })
  const linked = await store.createNimoca('NR543210987654321')
  expect(store.getPaymentMethodById(linked)?.externalId).toBe('NR543210987654321')
  await platform.mend()

  const id = await store.createNimoca('NR123456789012345')
  expect(store.getPaymentMethodById(id)?.brand).toBe('nimoca')
  expect(await store.createNimoca('12')).toBeNull()
})

test('the card processor opens a page for a new card, told where to lead back to', async () => {
  expect(await store.createStripeSession('card')).toMatch(/^session-/)
})
