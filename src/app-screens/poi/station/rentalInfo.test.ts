/*
 * Feeds hand-made rental entries to getFormFactors and countVehicles and checks the kinds and sums
 * that come out.
 */
import type { VehicleRentalAvailability } from '@quillon/gtfs-client/records'
import type {
  VehicleRentalFormFactor,
  VehicleRentalPropulsionType,
} from '@quillon/gtfs-client/vocabulary/vehicleRental'

import { countVehicles, getFormFactors } from './rentalInfo'

const some = (
  count: number,
  formFactor: VehicleRentalFormFactor,
  propulsionType: VehicleRentalPropulsionType = 'HUMAN',
): VehicleRentalAvailability => ({ count, vehicleType: { formFactor, propulsionType } })

test('vehicles and free places are counted by their kind', () => {
  // Both BICYCLE entries count as vehicles, 1 + 2 = 3, but only the ELECTRIC_ASSIST one is
  // electric. SCOOTER has free places alone and must still be listed, after the kinds of the first
  // list.
  const vehicles = [some(1, 'BICYCLE', 'ELECTRIC_ASSIST'), some(1, 'CAR'), some(2, 'BICYCLE')]
  const spaces = [some(4, 'SCOOTER'), some(3, 'BICYCLE')]

  expect(getFormFactors(vehicles, spaces)).toEqual(['BICYCLE', 'CAR', 'SCOOTER'])
  expect(countVehicles('BICYCLE', vehicles, spaces)).toEqual({
    vehicles: 3,
    electricVehicles: 1,
    spaces: 3,
  })
  expect(countVehicles('SCOOTER', vehicles, spaces)).toEqual({
    vehicles: 0,
    electricVehicles: 0,
    spaces: 4,
  })
})

test('a feed may tell of kinds that are new, and count less than none', () => {
  // HOVERBOARD is no known kind and falls under OTHER, so the sum is 2 + 1 + 0 = 3: the -1 counts
  // as 0 and takes nothing from the others.
  const vehicles = [
    some(2, 'HOVERBOARD' as VehicleRentalFormFactor),
    some(1, 'OTHER'),
    some(-1, 'OTHER', 'ELECTRIC'),
  ]
  expect(getFormFactors(vehicles)).toEqual(['OTHER'])
  expect(countVehicles('OTHER', vehicles, [some(-3, 'OTHER')])).toEqual({
    vehicles: 3,
    electricVehicles: 0,
    spaces: 0,
  })
})
