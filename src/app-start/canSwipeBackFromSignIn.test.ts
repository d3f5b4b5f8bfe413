import { canSwipeBackFromSignIn } from './canSwipeBackFromSignIn'

test.each([
  [undefined, true],
  [{ screen: 'email', params: {} }, true],
  [{ isOnboarding: 'false', id: 'o1' }, true],
  [{ isOnboarding: 'true' }, false],
  [{ id: 'o1' }, false],
])('sign-in with %j: %s', (params, canSwipe) => {
  expect(canSwipeBackFromSignIn(params)).toBe(canSwipe)
})
