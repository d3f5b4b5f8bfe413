/** A move that changes nothing draws no screen either. */
const longestMilliseconds = 300

let begunAt = -Infinity

/**
 * Whether the next screen is still to be drawn. What is pressed until then stands on the screen that the
 * rider has just left by another press.
 */
export const moving = {
  begin() {
    begunAt = Date.now()
  },
  end() {
    begunAt = -Infinity
  },
  isUnderWay: () => Date.now() - begunAt < longestMilliseconds,
}
