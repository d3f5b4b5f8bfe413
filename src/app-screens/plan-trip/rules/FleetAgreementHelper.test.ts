import type { FleetStub } from '@quillon/api-client/records/fleet'
import { DAY } from '@quillon/time/units'

import { FleetAgreementHelper } from './FleetAgreementHelper'

const fleet = (id: string, agreementRequired = true) => ({ id, agreementRequired }) as FleetStub
const now = 2_000_000_000
beforeEach(() => jest.useFakeTimers({ now: now * 1000 }))
afterEach(() => jest.useRealTimers())

const answer = (agreed: boolean, daysAgo: number) => ({
  fleetStub: fleet('taxi'),
  agreed,
  lastAskedTs: now - daysAgo * DAY,
})

test.each([
  ['nothing', [], true],
  ['no 29 days ago', [answer(false, 29)], false],
  ['no 30 days ago', [answer(false, 30)], false],
  ['no 31 days ago', [answer(false, 31)], true],
  ['no 31 days and again 3 days ago', [answer(false, 31), answer(false, 3)], false],
  ['no, and yes later', [answer(false, 90), answer(true, 60)], false],
])('who has said %s', (_said, agreements, isAsked) => {
  const services = [fleet('taxi'), fleet('own', false), fleet('taxi')].map((linked) => ({
    serviceLinkedFleets: [linked],
  }))
  const asked = [...FleetAgreementHelper.getRestrictedFleets(services, agreements).keys()]
  expect(asked).toEqual(isAsked ? ['taxi'] : [])
})
