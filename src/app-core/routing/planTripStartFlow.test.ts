/*
 * Checks that the next step leaves the flow and that an empty flow leads nowhere.
 */
import { getStartPlanTripNextRoute } from './planTripStartFlow'

test('the next step is handed those after it', () => {
  expect(getStartPlanTripNextRoute(['Time', 'Search'])).toEqual({
    pathname: '/modals/plan-trip/time',
    isModal: true,
    params: { flow: ['Search'] },
  })
  expect(getStartPlanTripNextRoute([])).toBeUndefined()
})
