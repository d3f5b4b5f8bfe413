import { TripOptionBuilder } from './TripOptionBuilder'
import type { IdentifiedJourneyOption, ServiceEstimate } from './TripOptionRecord'

jest.mock('./rideOptionProps', () => ({ getRideOptionProps: () => ({}) }))

const estimates = ['flex', 'saver'].map((serviceId) => ({ serviceId }) as ServiceEstimate)
const ride = { mode: 'onDemand', estimate: { serviceId: 'flex' } }
const journeys = Object.entries({
  'walk and ride': [{ mode: 'walk' }, ride],
  'ride and bus': [ride, { mode: 'bus' }],
  'unknown ride': [{ mode: 'onDemand' }],
}).map(([id, legs]) => ({ id, legs }) as IdentifiedJourneyOption)

test.each([
  ['buildWithEstimatesFirst', ['flex', 'saver', 'ride and bus', 'unknown ride']],
  ['buildWithJourneysFirst', ['walk and ride', 'ride and bus', 'unknown ride', 'saver']],
] as const)('%s lists no ride twice', (build, expected) => {
  const options = TripOptionBuilder[build](estimates, journeys)
  expect(options.map((option) => option.estimate?.serviceId ?? option.journeyOption?.id)).toEqual(
    expected,
  )
})
