import { busySeconds } from './timeouts'
import { SessionEndedError } from '../errors/actionErrors'

/** Seconds after an unclear answer at which the platform is asked what it holds. */
const lookAtSeconds = [0, 2, 5, 10, 15, 20, 25, 30]
const usualSeconds = 10

/** The platform may still be at work when the app has given up. */
const atWorkSeconds = busySeconds + 5

/** For how long something may still come of a call that was cut off. */
export function getSecondsDue(sentMs = -Infinity): number {
  const elapsedSeconds = (Date.now() - sentMs) / 1000
  return Math.min(Math.max(atWorkSeconds - elapsedSeconds, 0), atWorkSeconds)
}

/**
 * Reads until there is something, or for so long. What was sent may take effect late, so that the last
 * reading decides.
 */
export async function lookRepeatedly<Result>(
  read: () => Promise<Result | undefined>,
  forSeconds = usualSeconds,
): Promise<Result | undefined> {
  const startMs = Date.now()
  const seconds = [...lookAtSeconds.filter((second) => second < forSeconds), forSeconds]
  let failure: unknown
  for (const [index, second] of seconds.entries()) {
    const elapsedMs = Date.now() - startMs
    const nextSecond = seconds[index + 1] ?? Infinity
    // After a slow reading, those that fell due meanwhile are left out.
    if (elapsedMs >= nextSecond * 1000) continue
    await new Promise((resolve) => setTimeout(resolve, second * 1000 - elapsedMs))
    try {
      failure = undefined
      const found = await read()
      if (found !== undefined) return found
    } catch (error) {
      if (error instanceof SessionEndedError) throw error
      failure = error
    }
  }
  if (failure) throw failure
  return undefined
}
