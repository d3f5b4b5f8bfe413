import { fireEvent, render, screen } from '@testing-library/react-native'
import { runInAction } from 'mobx'

import { moment } from '@quillon/time/moment'

import { routeDismiss } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { PlanTripTimeScreen } from './PlanTripTimeScreen'
import { PlanTripStore } from '../stores/PlanTripStore'
import { ServiceStore } from '../stores/ServiceStore'

jest.mock('@/app-core/routing/navigation')
jest.mock('@/design-system/accessibility/useFocusCallback')
jest.mock('@/device/date-dialog', () => ({}))

const timezone = 'America/Toronto'
const at = (text: string) => moment.tz(text, timezone).unix()

signIn(startPlatform())
runInAction(() => Object.assign(AuthenticatorHelper.organization!, { timezone }))
beforeAll(() => ServiceStore.update())
afterEach(() => {
  jest.clearAllMocks()
  jest.useRealTimers()
})

test.each([
  ['the next ride before a missing hour', '2027-03-14 01:30', undefined, true],
  ['the next ride after it', '2027-03-14 03:30', undefined, true],
  ['the next ride in an hour that comes twice', '2027-11-07 01:30', undefined, true],
  ['a chosen time beside a missing hour', '2027-03-13 12:00', '2027-03-14 01:30', false],
])('%s can be confirmed at once, or not', (_case, now, chosen, isConfirmed) => {
  jest.useFakeTimers({ now: at(now) * 1000 })
  PlanTripStore.updateParams({ pickupTs: chosen ? at(chosen) : undefined })
  render(<PlanTripTimeScreen />)
  fireEvent.press(screen.getByRole('button', { name: /^Confirm Booking Time/ }))
  expect(routeDismiss).toHaveBeenCalledTimes(isConfirmed ? 1 : 0)
})
