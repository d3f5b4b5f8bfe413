import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { getAllPaymentMethodItems } from './getAllPaymentMethodItems'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

const platform = startPlatform({ world: 'many-ways-to-pay' })
const agency = platform.getWorld().agencies[0]!
const [card, wallet, nimoca, cash] = agency.paymentMethodTypes.all

/** What an organisation with these types and flags shows a rider without any saved method. */
async function titlesWith(types: (typeof card)[], featureFlags: string[]) {
  const { paymentMethods, paymentMethodTypes } = agency
  for (const method of paymentMethods.all) paymentMethods.remove(method)
  for (const type of paymentMethodTypes.all) paymentMethodTypes.remove(type)
  for (const type of types) paymentMethodTypes.add(type!)
  Object.assign(agency.organization, { featureFlags })
  signIn(platform)
  await Promise.all([
    PaymentMethodStore.fetchPaymentMethods(),
    PaymentMethodTypeStore.fetchPaymentMethodTypes(),
    ServiceStore.update(),
  ])
  const sections = getAllPaymentMethodItems({
    handleAddPaymentMethod: () => undefined,
    isPaymentSheetLoading: false,
    riderGroupIds: [],
  })
  return sections.map(({ data }) => data.map(({ title }) => title).join())
}

const page = {
  ...cash!,
  id: '0f1d3e5c-5b1e-4c58-9a43-0e6f2b7c9d31',
  name: 'Day pass',
  purchaseButtonEnabled: true,
}
const forSeniors = { ...card!, availableToGroups: ['d1b3c7a2-5b1e-4c58-9a43-0e6f2b7c9d31'] }
const preferences = 'Default Payment Method'

test.each([
  ['nothing', [], [], []],
  ['only transit cards', [nimoca], [], ['Add a Card']],
  ['only fare passes', [], ['farePasses'], ['Fare passes', preferences]],
  ['a wallet to open, and cash', [wallet, cash], [], ['Cash', 'Wallet • $0.00', preferences]],
  ['what others may use', [forSeniors], ['promos'], ['Promo codes']],
  ['passes sold elsewhere', [page], [], ['Day pass']],
])('an organisation that offers %s', async (_case, types, flags, titles) => {
  expect(await titlesWith(types, flags)).toEqual(titles)
})
