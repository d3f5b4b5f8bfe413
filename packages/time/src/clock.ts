/** How far the device's clock is behind the right time, in milliseconds; ahead of it when negative. */
let slowByMs = 0

/**
 * The right time, with which everything is compared that the platform tells: departures, offers, opening
 * hours. How long something takes on the device is measured by `Date.now()`, which no correction moves.
 */
export const clock = {
  get slowByMs() {
    return slowByMs
  },
  getNowMs: () => Date.now() + slowByMs,
  correct(byMs: number) {
    slowByMs = byMs
  },
}
