import { SessionEndedError } from '../errors/actionErrors'

/** Seconds after an unclear answer at which the platform is asked what it holds. */
const lookAtSeconds = [0, 2, 5, 10]

/** Reads until there is something. What was sent may take effect late, so that the last reading decides. */
export async function lookRepeatedly<Result>(
  read: () => Promise<Result | undefined>,
): Promise<Result | undefined> {
  const startMs = Date.now()
  let failure: unknown
  for (const [index, second] of lookAtSeconds.entries()) {
    const elapsedMs = Date.now() - startMs
    const nextSecond = lookAtSeconds[index + 1] ?? Infinity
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
