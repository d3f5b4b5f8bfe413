import type { RequestStatus } from '@quillon/domain-logic/request'

import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'

import { isTripAhead } from './tripState'

const hour = 3600

test.each<[RequestStatus, number, boolean]>([
  ['accepted', -hour, true],
  ['inProgress', -hour, true],
  ['inProgress', -4 * hour, false],
  ['completed', -hour, false],
  ['noDriversAvailable', -hour, false],
  ['noDriversAvailable', hour, true],
])('a ride that is “%s” %i seconds from its planned end is still to come: %s', (...given) => {
  const [status, scheduledEndTs, isAhead] = given
  const legs = [{ mode: 'onDemand', status }] as TimelineJourney['legs']
  expect(isTripAhead({ scheduledEndTs, cancelledTs: null, legs }, 0)).toBe(isAhead)
})
