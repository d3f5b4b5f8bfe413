import type { Page } from '@playwright/test'

/**
 * The longest row of platform answers in which each was there before the next question was asked:
 * what a rider on a slow network waits for, one after the other.
 */
export function followAnswers(page: Page) {
  const depthOf = new Map<object, number>()
  let answered = 0

  page.on('request', (request) => {
    if (request.url().includes('/v1/')) depthOf.set(request, answered + 1)
  })
  page.on('requestfinished', (request) => {
    answered = Math.max(answered, depthOf.get(request) ?? 0)
  })
  return { longestRow: () => Math.max(0, ...depthOf.values()) }
}
