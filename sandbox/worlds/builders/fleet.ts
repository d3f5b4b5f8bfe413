import type { FleetStub } from '@quillon/api-client/records/fleet'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { Service } from '@quillon/api-client/records/service'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'

import type { Agency, World } from '../../core/World'

/** Adds a fleet of somebody else, whose drivers wait five minutes and who has terms of its own. */
export function addOutsideFleet(
  world: World,
  service: Service,
  given: Partial<FleetStub> & { name: string },
): FleetStub {
  const site = `https://example.org/${given.name.toLowerCase().replace(/\W+/g, '-')}`
  const fleet: FleetStub = {
    id: world.draws.uuid(),
    type: 'external',
    status: 'active',
    logoUrl: null,
    termsUrl: `${site}/terms`,
    supportUrl: `${site}/help`,
    agreementRequired: true,
    configurationId: null,
    driverWaitTimeThreshold: 300,
    ...given,
  }
  service.linkedFleets.push(fleet)
  return fleet
}

/** What a rider has answered when asked to ride with the fleet. */
export const addFleetAgreement = (
  world: World,
  agency: Agency,
  { id: riderId }: RiderMeResponse,
  { fleetStub, agreed }: { fleetStub: FleetStub; agreed: boolean },
) =>
  agency.fleetAgreements.add({
    ...world.stamp(),
    fleetStub,
    agreed,
    userId: riderId,
    creatorId: riderId,
    createdInterface: CreatedInterface.Rider,
    lastAskedTs: world.clock.now(),
  })
