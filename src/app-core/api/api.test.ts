import { startPlatform } from '@/testing/startPlatform'

import { fetchPlaceDetails, geocode, reverseGeocode, searchPlaces } from './places'
import { getStripeSetupIntent } from './stripeSetupIntent'
import { listenToFailures } from '../clients/failures'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

const platform = startPlatform()
beforeAll(() => AuthenticatorHelper.setUserOrgToken(platform.tokenOf(0)))

test('a place is found again by its name and by its position', async () => {
  const [station] = await searchPlaces('station')
  const { address, location } = await fetchPlaceDetails({ placeId: station!.placeId })
  const [latitude, longitude] = location!
  expect(await reverseGeocode({ latitude, longitude })).toMatchObject({ address })

  const near = await searchPlaces('station', { coordinates: [longitude, latitude] })
  expect(near[0]).toEqual(station)
})

test('who may not look an address up stays signed in', async () => {
  const onLoginRefused = jest.fn()
  listenToFailures({ onLoginRefused, onNoAnswer: () => undefined })
  await platform.spoil({ kind: 'error', status: 403, path: '/v1/places/geocode' })
  await expect(geocode({ address: 'Station' })).rejects.toMatchObject({ response: { status: 403 } })
  expect(onLoginRefused).not.toHaveBeenCalled()
})

test('saving a card needs a rider before it needs a kind of card', async () => {
  AuthenticatorHelper.setUserId(null)
  await expect(getStripeSetupIntent([])).rejects.toThrow('User ID is not available')
  AuthenticatorHelper.setUserId('rider')
  await expect(getStripeSetupIntent([])).rejects.toThrow('Missing payment method types')
})
