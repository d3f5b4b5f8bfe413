import { renderHook, waitFor } from '@testing-library/react-native'

import { useListFarePassAllocations } from '@/app-screens/fare-passes/queries/farePasses'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { addRide } from '@/testing/worldRecords'

import { cancelRide } from './cancelRide'

const platform = startPlatform({ world: 'paid-beforehand' })
const { agency, rider } = signIn(platform)

test('what a cancelled ride gives back to a pass is seen at once', async () => {
  const trip = { from: 'Sports Arena', to: 'Lakeside Hospital', pickupIn: 3600 }
  const ride = addRide(platform.getWorld(), agency, rider, trip)
  agency.requests.change(ride, {
    fareRedemptions: [{ type: 'storedValue', amount: 350, currency: 'cad' }],
  })
  const { result } = renderHook(() => useListFarePassAllocations({ userId: rider.id }), {
    wrapper: QueryCache,
  })
  const readUsed = () =>
    result.current.data?.reduce((sum, { amountRedeemed }) => sum + amountRedeemed, 0)
  await waitFor(() => expect(readUsed()).toBeDefined())
  const used = readUsed()!

  await cancelRide(ride.id, { cancelledBy: 'rider', reason: 'other' })
  await waitFor(() => expect(readUsed()).toBe(used - 350))
})
