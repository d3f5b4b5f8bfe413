import type { Page } from '@playwright/test'

/**
 * The longest row of platform answers in which each was there before the next question was asked:
 * what a rider on a slow network waits for, one after the other, until there is something to press.
 */
export async function followAnswers(page: Page) {
  const depthOf = new Map<object, number>()
  let answered = 0
  let isUsable = false

  page.on('request', (request) => {
    if (!isUsable && request.url().includes('/v1/')) depthOf.set(request, answered + 1)
  })
  page.on('requestfinished', (request) => {
    answered = Math.max(answered, depthOf.get(request) ?? 0)
  })
  // The page itself tells of it: looked at from here, the first screen would have asked on already.
  await page.exposeFunction('noteUsable', () => void (isUsable = true))
  await page.addInitScript(() => {
    const { noteUsable } = window as unknown as { noteUsable: () => void }
    new MutationObserver((_changes, observer) => {
      if (!document.querySelector('button')) return
      observer.disconnect()
      noteUsable()
    }).observe(document, { childList: true, subtree: true })
  })
  return { longestRow: () => Math.max(0, ...depthOf.values()) }
}
