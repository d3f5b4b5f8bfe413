import { fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library'

import { recordingReporter } from '@/app-core/logging/SentryHelper'
import { showAlert } from '@/device/alert'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { addRide } from '@/testing/worldRecords'

import { CancelTripScreen } from './CancelTripScreen'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))

const platform = startPlatform({ world: 'paid-beforehand' })
const { agency, rider } = signIn(platform)

test.each([
  ['that has begun is no fault', 'inProgress', undefined, 0],
  ['that the platform refuses to cancel is reported', 'accepted', 400, 1],
] as const)('a ride %s', async (_case, status, refusal, count) => {
  const trip = { from: 'Sports Arena', to: 'Lakeside Hospital', pickupIn: 3600 }
  const ride = addRide(platform.getWorld(), agency, rider, trip)
  agency.requests.change(ride, { status })
  if (refusal) await platform.spoil({ kind: 'error', status: refusal, method: 'POST' })
  jest.mocked(showAlert).mockClear()
  recordingReporter.events.length = 0

  renderRouter({ index: () => <CancelTripScreen type="request" id={ride.id} /> })
  fireEvent.press(screen.getByRole('radio', { name: 'Plans Changed' }))
  fireEvent.press(screen.getByRole('button', { name: 'Confirm Cancellation' }))
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1), { timeout: 10_000 })
  expect(recordingReporter.events.map(({ context }) => context?.level)).toEqual(
    Array(count).fill('error'),
  )
})
