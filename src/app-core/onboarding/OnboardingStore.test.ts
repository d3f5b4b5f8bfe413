import { OnboardingStoreClass } from './OnboardingStore'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

test.each([
  ['a new rider', { isLoaded: true }, false, true],
  ['a rider whose trips are still unknown', { isLoaded: false }, false, false],
  ['a rider who has travelled', { isLoaded: true, lastCompletedRequest: {} }, false, false],
  ['an organisation that wants no guide', { isLoaded: true }, true, false],
])('%s gets the guide before a trip only when it helps', (_case, history, isDisabled, isDue) => {
  jest.spyOn(AuthenticatorHelper, 'hasFeatureFlag').mockReturnValue(isDisabled)
  const store = new OnboardingStoreClass()
  expect(store.shouldShowOnboardingBeforeTrip(history)).toBe(isDue)
  store.setOnboardingAsCompleted()
  expect(store.shouldShowOnboardingBeforeTrip(history)).toBe(false)
})
