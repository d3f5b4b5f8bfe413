export function delay(ms: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, ms))
}

/** Runs `fn` and measures it by the clock. */
export async function withExecutionTime<Result>(fn: () => Result | Promise<Result>) {
  const startMs = Date.now()
  const result = await fn()
  return { result, executionTimeMs: Date.now() - startMs }
}
