import { showAlert } from '@/device/alert'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { addRide } from '@/testing/worldRecords'

import { cancelUnmatchedRide } from './cancelUnmatchedRide'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))

const platform = startPlatform({ world: 'paid-beforehand' })
const { agency, rider } = signIn(platform)

test('who sits in the vehicle after all reads nothing of a ride that was to be given up', async () => {
  const trip = { from: 'Sports Arena', to: 'Lakeside Hospital', pickupIn: 60 }
  const ride = addRide(platform.getWorld(), agency, rider, trip)
  agency.requests.change(ride, { status: 'inProgress' })
  await cancelUnmatchedRide(ride)
  expect(showAlert).not.toHaveBeenCalled()
})
