import type { FleetStub } from '@quillon/api-client/records/fleet'
import type { Service } from '@quillon/api-client/records/service'

import type { World } from '../../core/World'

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
