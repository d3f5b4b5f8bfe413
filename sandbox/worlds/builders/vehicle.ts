import type { Vehicle } from '@quillon/api-client/records/vehicle'

import type { Agency, World } from '../../core/World'

export function addVehicle(
  world: World,
  agency: Agency,
  given: Partial<Vehicle> & Pick<Vehicle, 'licensePlate' | 'make' | 'model' | 'color'>,
): Vehicle {
  return agency.vehicles.add({
    ...world.stamp(),
    identifier: `Bus ${agency.vehicles.all.length + 1}`,
    passengerSeats: 8,
    photoUrl: null,
    ownerUserId: null,
    ownerType: 'organization',
    accessibilityFeatures: [
      { type: 'wheelchair', count: 1, seatCost: 2, requireFirstInLastOut: false },
    ],
    status: 'active',
    metadata: {},
    capacityType: 'legacy',
    assetStatus: 'active',
    ...given,
  })
}
