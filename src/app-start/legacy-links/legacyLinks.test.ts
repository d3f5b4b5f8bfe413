import { HostStore } from '@/app-core/clients/HostStore'
import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PlanTripStore } from '@/app-screens/plan-trip/stores/PlanTripStore'
import { showAlert } from '@/device/alert'
import { startPlatform } from '@/testing/startPlatform'

import { openAuthLink } from './openAuthLink'
import { openEstimateLink } from './openEstimateLink'
import { openLoginLink } from './openLoginLink'
import { redirectSystemPath } from '../redirectSystemPath'
import '../wiring'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))
jest.mock('@/app-core/routing/navigation', () => ({
  routeTo: jest.fn(),
  routeDismiss: jest.fn(),
  dismissTo: jest.fn(),
  routeAlongMap: jest.fn(),
}))

const platform = startPlatform()
const apiHost = HostStore.getHost()
const [ferrow, hills] = platform.getWorld().agencies.map(({ organization }) => organization.id)
const tokenOfNobody = (payload: object) => `x.${btoa(JSON.stringify(payload))}.y`

/** Chooses a button of the next alert by its text. */
const answerWith = (choice: string) =>
  jest
    .mocked(showAlert)
    .mockImplementation((_title, _message, buttons) =>
      buttons?.find(({ text }) => text === choice)?.onPress?.(),
    )

beforeEach(() => {
  jest.clearAllMocks()
  AuthenticatorHelper.clear()
  AuthenticatorHelper.clearOrgLoginDataList()
})

const signIn = () => openAuthLink({ token: platform.tokenOf(0), apiHost })

test('a sign-in link signs in whoever is signed out, without asking or waiting for all', async () => {
  const never = new Promise<void>(() => undefined)
  jest.spyOn(AuthenticatorHelper, 'refreshSessionStores').mockReturnValueOnce(never)
  expect(await signIn()).toBe(true)
  expect(AuthenticatorHelper.isAuthenticated()).toBe(true)
  expect(AuthenticatorHelper.orgLoginDataList).toMatchObject([{ organizationId: ferrow }])
  expect(showAlert).not.toHaveBeenCalled()
  expect(routeTo).toHaveBeenCalledWith('Home', { replace: true })
})

test.each([
  ['Cancel', ferrow],
  ['Continue', hills],
])('%s decides whose session goes on', async (choice, organizationId) => {
  await signIn()
  answerWith(choice)
  expect(await openAuthLink({ token: platform.tokenOf(1), apiHost })).toBe(true)
  expect(AuthenticatorHelper.organization?.id).toBe(organizationId)
  expect(AuthenticatorHelper.isAuthenticated()).toBe(true)
})

test.each([
  ['is refused', tokenOfNobody({ organizationId: ferrow })],
  ['is malformed', 'x.y'],
])('a link whose token %s leaves a session alone', async (_case, token) => {
  await signIn()
  expect(await openAuthLink({ token, apiHost })).toBe(true)
  expect(AuthenticatorHelper.isAuthenticated()).toBe(true)
  expect(showAlert).not.toHaveBeenCalled()

  AuthenticatorHelper.clear()
  expect(await openAuthLink({ token, apiHost })).toBe(true)
  expect(AuthenticatorHelper.userOrgToken).toBeNull()
  expect(AuthenticatorHelper.orgLoginDataList).toHaveLength(1)
  expect(routeTo).toHaveBeenLastCalledWith('SelectOrganization', { replace: true })
})

test('a link to an organisation that the edition lacks stays untaken', async () => {
  await signIn()
  const token = tokenOfNobody({ organizationId: 'elsewhere' })
  expect(await openAuthLink({ token, apiHost: 'http://other.localhost' })).toBe(false)
  expect([HostStore.getHost(), AuthenticatorHelper.regionalHost]).toEqual([apiHost, apiHost])
})

test('a link to a sign-in signs nobody out unasked', async () => {
  const link = { id: ferrow!, name: 'Ferrow', apiHost: 'https://elsewhere.example' }
  await signIn()
  answerWith('Cancel')
  await openLoginLink(link)
  expect(AuthenticatorHelper.isAuthenticated()).toBe(true)

  answerWith('Continue')
  await openLoginLink(link)
  expect(AuthenticatorHelper.isAuthenticated()).toBe(false)
  const [linked] = AuthenticatorHelper.globalApp!.linkedOrganizations
  expect(routeTo).toHaveBeenLastCalledWith('Auth', { params: linked })

  await openLoginLink({ ...link, id: 'unlisted' })
  expect(routeTo).toHaveBeenLastCalledWith('Auth', {
    params: expect.objectContaining({ id: 'unlisted', name: 'Ferrow', apiHost }),
  })
})

const trip = {
  requestedPickupLatitude: 45.5,
  requestedPickupLongitude: -73.57,
  requestedDropoffLatitude: 45.51,
  requestedDropoffLongitude: -73.56,
}

test('a link plans its trip, and says positions whose addresses nobody knows', async () => {
  await signIn()
  await platform.spoil({ path: '/v1/places/reverseGeocode', kind: 'error', times: 1 })
  await openEstimateLink({ ...trip, numRiders: 2 })
  expect(PlanTripStore.partialParams).toMatchObject({
    pickupLat: 45.5,
    pickupLng: -73.57,
    pickupAddress: '-73.57 45.5',
    dropoffAddress: '-73.56 45.51',
    riders: [{ type: 'adult', count: 2 }],
  })

  await openEstimateLink({ ...trip, requestedDropoffLatitude: undefined })
  expect(PlanTripStore.partialParams?.pickupAddress).toBeUndefined()
})

test('a link to plan a trip waits for a signed-out rider, and costs none of the stored logins', async () => {
  await signIn()
  AuthenticatorHelper.clear()
  expect(await openEstimateLink(trip)).toBe(false)
  expect(AuthenticatorHelper.orgLoginDataList).toHaveLength(1)
})

test.each([
  ['ferrow://select-organization', '/'],
  ['/auth?id=o1', '/'],
  ['https://links.ferrow.example/auth', '/'],
  ['https://links.ferrow.example/login?id=o1&name=A&apiHost=B', '/'],
  ['ferrow://authors', 'ferrow://authors'],
  ['ferrow://settings/legal', 'ferrow://settings/legal'],
  ['ferrow://card-sheet?setup_intent=seti_1', null],
])('for a signed-in rider %s opens %s', async (path, opened) => {
  expect(redirectSystemPath({ path, initial: false })).not.toBe('/')
  await signIn()
  expect(redirectSystemPath({ path, initial: false })).toBe(opened)
})
