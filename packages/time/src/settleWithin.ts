/** What `run` gives, or `fallback` when it fails or takes too long. */
export async function settleWithin<Result>(
  milliseconds: number,
  run: () => Promise<Result>,
  fallback: Result,
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLong = new Promise<Result>((resolve) => {
    timer = setTimeout(() => resolve(fallback), milliseconds)
  })
  try {
    return await Promise.race([run(), tooLong])
  } catch {
    return fallback
  } finally {
    clearTimeout(timer)
  }
}
