import { Slot, Stack } from 'expo-router'
import { act, renderRouter } from 'expo-router/testing-library'
import { Text } from 'react-native'

import {
  dismissTo,
  routeAlongMap,
  routeBack,
  routeDismiss,
  routeOnMap,
  routeTo,
} from './navigation'
import { openScreen } from './openScreen'
import { PlanTripNotesParamSchema } from './planTripRoutes'
import { useRouterReadiness } from './routerReadiness'
import { useRouteParams } from './useRouteParams'

function Layout() {
  useRouterReadiness()
  return <Stack />
}

const Notes = () => (
  <Text testID="notes">{JSON.stringify(useRouteParams(PlanTripNotesParamSchema))}</Text>
)
const Page = () => null

const open = (initialUrl: string) =>
  renderRouter(
    {
      _layout: Layout,
      '(map)/index': Page,
      'select-organization': Page,
      'modals/plan-trip/notes/[type]': Notes,
      'payments/index': Page,
      'payments/select-payment': Page,
    },
    { initialUrl },
  )

test('a value arrives as it was sent, an absent one not at all', () => {
  const app = open('/')
  const params = { type: 'Pickup', mixpanelScreenName: '50%2B A&B #5' } as const
  act(() => routeTo('PlanTripNotes', { params }))
  expect(JSON.parse(app.getByTestId('notes').props.children)).toEqual(params)

  const payment = { cash: true, providers: ['stripe', 'nimoca'], paymentMethodId: undefined }
  act(() => routeTo('SelectPaymentMethod', { params: payment }))
  expect(app.getPathnameWithParams()).toBe(
    '/payments/select-payment?cash=true&providers=stripe%2Cnimoca',
  )
})

test('while there are no screens, none is open, and that is no error', () => {
  const logError = jest.spyOn(console, 'error')
  const app = open('/')
  expect(openScreen.getKey()).toBeDefined()
  app.unmount()
  expect(openScreen.getKey()).toBeUndefined()
  expect(logError).not.toHaveBeenCalled()
  logError.mockRestore()
})

test('who can go no further back comes home', () => {
  for (const leave of [routeBack, routeDismiss, () => routeDismiss('')]) {
    const app = open('/payments')
    act(() => leave())
    expect(app.getPathname()).toBe('/')
    app.unmount()
  }
})

test('replacing wins over pushing, and dismissing closes what lies above', () => {
  const app = open('/')
  act(() => routeTo('PaymentsList'))
  act(() => routeTo('SelectOrganization', { replace: true, push: true }))
  act(() => routeBack())
  expect(app.getPathname()).toBe('/')

  act(() => routeTo('PaymentsList'))
  act(() => routeTo('SelectPaymentMethod', { params: { cash: false } }))
  act(() => dismissTo('Home'))
  expect(app.getRouterState()?.routes).toHaveLength(1)
})

test('a move asked for before the first navigator stands is made once it does', () => {
  routeDismiss('/')
  routeTo('SelectOrganization', { replace: true })
  const app = open('/payments')
  expect(app.getPathname()).toBe('/select-organization')
})

test('from a modal one returns to a screen of the map; a new one opens over home, or over the present one', async () => {
  const app = renderRouter(
    {
      _layout: Layout,
      '(map)/_layout': () => <Slot />,
      '(map)/index': Page,
      '(map)/plan-trip/options': Page,
      '(map)/plan-trip/pickup-confirm': Page,
      '(map)/plan-trip/search-map': Page,
      'modals/plan-trip/search': Page,
    },
    { initialUrl: '/' },
  )
  const go = async (move: () => void) => {
    act(move)
    await act(() => jest.advanceTimersByTimeAsync(10))
    return app.getPathname()
  }
  const search = () => routeTo('PlanTripSearch')

  await go(search)
  expect(await go(() => dismissTo('PlanTripPickupConfirm'))).toBe('/plan-trip/pickup-confirm')
  await go(() => routeTo('PlanTripOptions'))
  await go(search)
  await go(() => dismissTo('PlanTripOptions'))
  await go(search)
  expect(await go(() => routeOnMap('PlanTripSearchMap'))).toBe('/plan-trip/search-map')
  expect(await go(routeBack)).toBe('/plan-trip/options')
  expect(await go(routeBack)).toBe('/plan-trip/pickup-confirm')

  await go(() => routeOnMap('PlanTripSearchMap'))
  expect(await go(() => routeAlongMap('PlanTripOptions'))).toBe('/plan-trip/options')
  expect(await go(() => routeAlongMap('PlanTripPickupConfirm'))).toBe('/plan-trip/pickup-confirm')
  expect(await go(routeBack)).toBe('/')
})
