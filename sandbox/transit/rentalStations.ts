import type {
  GtfsVehicleRentalStation,
  VehicleRentalAvailability,
} from '@quillon/gtfs-client/records'
import type {
  VehicleRentalFormFactor,
  VehicleRentalPropulsionType,
} from '@quillon/gtfs-client/vocabulary/vehicleRental'

import { places, toPosition } from '../town'

export const some = (
  count: number,
  formFactor: VehicleRentalFormFactor,
  propulsionType: VehicleRentalPropulsionType = 'HUMAN',
): VehicleRentalAvailability => ({ count, vehicleType: { formFactor, propulsionType } })

function station(
  at: string,
  vehicles: VehicleRentalAvailability[],
  spaces: VehicleRentalAvailability[],
): GtfsVehicleRentalStation {
  const { id, point } = places.find((place) => place.name === at)!
  const [longitude, latitude] = toPosition([point[0] + 25, point[1] - 25])
  return {
    id: `pedal:${id}`,
    name: at,
    longitude,
    latitude,
    operative: true,
    rentalUris: { ios: null, android: null, web: null },
    rentalNetwork: { url: 'https://example.org/pedal' },
    availableVehicles: { byType: vehicles },
    availableSpaces: { byType: spaces },
  }
}

/** Where the town's bicycles, scooters and cars are shared. */
export const rentalStations: GtfsVehicleRentalStation[] = [
  station(
    'Ferrow Station',
    [some(2, 'BICYCLE', 'ELECTRIC_ASSIST'), some(5, 'BICYCLE'), some(1, 'CAR', 'ELECTRIC')],
    [some(3, 'BICYCLE'), some(2, 'CAR')],
  ),
  station(
    'Market Hall',
    [some(1, 'BICYCLE', 'ELECTRIC'), some(2, 'BICYCLE')],
    [some(3, 'BICYCLE')],
  ),
  station('Harbour Ferry Terminal', [], [some(4, 'SCOOTER')]),
]
