import { existsSync } from 'fs'
import path from 'path'

import { ScreenRoutes, type RouteName } from './ScreenRoutes'

const read = (name: RouteName, params: Record<string, string | string[]>) =>
  ScreenRoutes[name].schema?.safeParse(params).data

test('every route has its own name, path and route file', () => {
  const routes = Object.entries(ScreenRoutes)
  expect(new Set(routes.map(([, route]) => route.path)).size).toBe(routes.length)

  const folder = path.resolve(__dirname, '../../../routes')
  const astray = routes.filter(
    ([key, { name, path: place }]) =>
      key !== name ||
      ![`${place}.tsx`, `${place}/index.tsx`].some((file) => existsSync(path.join(folder, file))),
  )
  expect(astray).toEqual([])
})

const trip = { type: 'request', id: 'r1' }
const organization = {
  id: 'o1',
  name: 'Ferrow',
  apiHost: 'https://api.example.com',
  preventNewSignups: 'false',
  privacyPolicyUrl: 'https://example.com/privacy',
  termsOfUseUrl: 'https://example.com/terms',
}
const newFavorite = { mode: 'New', type: 'work', longitude: '-73.5', latitude: '45.5' }

test.each<[RouteName, Record<string, string | string[]>, object | undefined]>([
  ['MyTrip', { ...trip, hasRelatedTrip: 'true' }, { ...trip, hasRelatedTrip: true }],
  ['MyTrip', { ...trip, hasRelatedTrip: 'TRUE', other: 'x' }, { ...trip, hasRelatedTrip: false }],
  ['MyTrip', { ...trip, type: 'estimate' }, undefined],
  ['PlanTripSearch', { flow: ',Time,,Search,' }, { flow: ['Time', 'Search'] }],
  ['PlanTripSearch', { flow: '' }, { flow: [] }],
  ['PlanTripSearch', { flow: 'Time,Foo' }, undefined],
  ['PlanTripSearch', {}, {}],
  ['PointOfInterest', { latitude: '90', longitude: '' }, { latitude: 90, longitude: 0 }],
  ['PointOfInterest', { latitude: '90.01', longitude: '0' }, undefined],
  ['PointOfInterest', { latitude: 'north', longitude: '0' }, undefined],
  ['AddCustomTip', { requestId: 'r1', tipAmount: 'x' }, undefined],
  ['Review', { requestId: 'r1', rating: '0' }, { requestId: 'r1', rating: 0 }],
  ['Review', { requestId: 'r1', rating: '' }, undefined],
  [
    'FavoritesEdit',
    { ...newFavorite, mode: 'Edit', favoriteId: 'f1' },
    { mode: 'Edit', favoriteId: 'f1' },
  ],
  ['FavoritesEdit', newFavorite, { ...newFavorite, longitude: -73.5, latitude: 45.5 }],
  ['FavoritesEdit', { ...newFavorite, type: 'moon' }, undefined],
  // A link would shut the rider in, and end all notifications.
  ['ProfileEdit', { isOnboarding: 'true', allowNotifications: 'false' }, undefined],
  ['Auth', organization, { ...organization, preventNewSignups: false, featureFlags: [] }],
  [
    'Auth',
    { ...organization, featureFlags: 'promos' },
    { ...organization, preventNewSignups: false, featureFlags: [] },
  ],
  ['Auth', { ...organization, featureFlags: ['promos', 'moon'] }, undefined],
  ['SelectPaymentMethod', {}, { cash: false }],
  ['SelectPaymentMethod', { providers: 'a,,b' }, { cash: false, providers: ['a', '', 'b'] }],
  // Outside the app, outside the web, outside the report's folder
  [
    'CancelTripModal',
    { ...trip, returnTo: '/trips?tab=past' },
    { ...trip, returnTo: '/trips?tab=past' },
  ],
  ['CancelTripModal', { ...trip, returnTo: '//evil.example' }, trip],
  ['CancelTripModal', { ...trip, returnTo: '/\t/evil.example' }, trip],
  ['CancelTripModal', { ...trip, returnTo: '/\\' }, trip],
  ['CancelTripModal', { ...trip, returnTo: '/(map)/../select-organization?x' }, trip],
  ['SelectPaymentMethod', { redirect: 'https://evil.example' }, { cash: false }],
  ['Webview', { uri: 'javascript:alert(1)' }, undefined],
  [
    'TripHistoryReportPreview',
    { fileName: 'a.pdf', fileUri: 'file:///data/app/Print/../login.pdf' },
    undefined,
  ],
  // The trip to plan
  [
    'PlanTripStart',
    { pickupLat: '45.5abc', riders: 'adult:2,child:1', isScheduled: 'true' },
    {
      pickupLat: 45.5,
      riders: [
        { type: 'adult', count: 2 },
        { type: 'child', count: 1 },
      ],
      isScheduled: true,
    },
  ],
  ['PlanTripStart', { riders: 'adult', metadata: '{"gate":2}' }, { metadata: { gate: 2 } }],
  ['PlanTripStart', { pickupTs: '' }, undefined],
  ['PlanTripStart', { metadata: '[1]' }, undefined],
])('%s reads %j', (name, params, expected) => {
  expect(read(name, params)).toEqual(expected)
})
