import { Slot } from 'expo-router'
import { renderRouter } from 'expo-router/testing-library'
import { Text } from 'react-native'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { TicketPurchaseRoute } from '@/app-core/routing/paymentRoutes'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { routeScreen } from '@/design-system/screen/routeScreen'

import { withTicketConfiguration } from './withTicketConfiguration'

jest.mock('@/device/payment-sheet', () => ({}))

const tickets = {
  configType: 'ticket',
  config: {
    ticketOptions: [],
    riderOptions: [{ key: 'adult' }, { key: 'child' }],
    costMatrix: { day: { week: { adult: 250, child: 0 } } },
  },
}

function Layout() {
  useRouterReadiness()
  return <Slot />
}

const Purchase = withTicketConfiguration(({ riderOptions }) => (
  <Text>{JSON.stringify([...riderOptions])}</Text>
))

const open = (riders: string) =>
  renderRouter(
    {
      _layout: Layout,
      index: () => <Text>home</Text>,
      'payments/tickets/purchase': routeScreen(TicketPurchaseRoute, Purchase),
    },
    {
      initialUrl: `/payments/tickets/purchase?ticketOptionKey=day&expiryOptionKey=week&riderOptions=${riders}`,
    },
  )

test.each([
  ['a rider and tickets on sale', 'adult:2', tickets, '[["adult",2]]'],
  ['others than riders on sale', 'adult:2,child:1,dog:1', tickets, '[["adult",2]]'],
  ['no rider', 'adult', tickets, 'home'],
  ['no ticket', 'adult:0', tickets, 'home'],
  ['tickets without a price', 'child:2', tickets, 'home'],
  ['no tickets on sale', 'adult:2', { configType: 'none', config: {} }, 'home'],
])('with %s', async (_case, riders, type, shown) => {
  AuthenticatorHelper.setUserOrgToken('token')
  const paymentMethodTypes = { list: async () => ({ data: [type] }) }
  jest.spyOn(ApiClientBuilder, 'build').mockReturnValueOnce({ paymentMethodTypes } as never)
  await PaymentMethodTypeStore.fetchPaymentMethodTypes()
  expect(open(riders).getByText(shown)).toBeTruthy()
})

test('as long as nobody knows what is on sale, the rider can try again', async () => {
  AuthenticatorHelper.setUserOrgToken(null)
  expect(await open('adult:2').findByText('Retry')).toBeTruthy()
})
