import type { Service } from '@quillon/api-client/records/service'

import { addService, addZone } from './builders/service'
import type { Agency, World } from '../core/World'
import { changeRules, type DispatchRules } from '../rides/dispatchRules'
import { townEdge } from '../town'

type Plan = Partial<Service> & { name: string; rules?: Partial<DispatchRules> }

const minute = 60

/** Beside the town's own service: one for each thing that can come of asking for a ride. */
const plans: Plan[] = [
  {
    name: 'Ferrow Saver',
    description: 'Cheaper rides from stop to stop, with a promotion and a pass',
    showPickupDropoffWindows: true,
    rules: {
      fare: 700,
      discounts: [
        { type: 'promo', amount: 200 },
        { type: 'timeBased', amount: 100 },
      ],
    },
  },
  {
    name: 'Ferrow Gratis',
    description: 'Free with a promotion',
    rules: { fare: 500, discounts: [{ type: 'promo', amount: 500 }] },
  },
  {
    name: 'Ferrow Seniors',
    description: 'Only with a senior on board',
    rules: { approvals: [{ type: 'riderType', fields: { type: 'senior', min: 1, max: null } }] },
  },
  {
    name: 'Ferrow Busy',
    description: 'Its vehicles are taken at the time asked for',
    rules: { vehicles: 'takenAtFirst' },
  },
  { name: 'Ferrow Full', description: 'All its vehicles are taken', rules: { vehicles: 'taken' } },
  { name: 'Ferrow Down', description: 'Answers nothing', rules: { isDown: true } },
  {
    name: 'Ferrow Once',
    description: 'Runs for a minute of every Sunday night',
    timeRules: [{ days: 'sunday', startTs: 180 * minute, endTs: 181 * minute }],
  },
]

export function addChoiceOfServices(world: World, agency: Agency) {
  agency.organization.featureFlags.push('conditionalEligibility')
  for (const { rules = {}, ...plan } of plans) {
    const service = addService(world, agency, plan)
    const type = plan.name === 'Ferrow Saver' ? 'staticStops' : 'doorToDoor'
    const zone = addZone(world, agency, townEdge(1.04), {
      serviceId: service.id,
      name: plan.name,
      type,
      isVisibleToRiderApp: false,
    })
    for (const stop of agency.stops.all) stop.zoneIds.push(zone.id)
    changeRules(agency, service.id, rules)
  }
}
