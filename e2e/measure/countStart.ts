import type { Page } from '@playwright/test'

type Counts = { answersInRow: number }

/** Time goes on with `page.clock`: in steps, or by itself again. */
export async function stopTime(page: Page) {
  // The clock stops only at a time that hasn't come when it hears of it.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 60_000))
}

/**
 * Starts the app anew and counts what that needs. Time stands still for it meanwhile, however long the
 * machine takes: what it fetches ahead, or asks for after a while, isn't needed.
 *
 * `answersInRow` is the longest row of platform answers in which each was there before the next question
 * was asked: what a rider on a slow network waits for, one after the other, until there is something to
 * press. `scripts` are the files that home and its map are made of.
 */
export async function countStart(page: Page) {
  await page.addInitScript(() => {
    // The device's own answer must not come between those of the platform.
    const position = {
      coords: { latitude: 45.36, longitude: -74.2, accuracy: 5 },
      timestamp: Date.now(),
    } as GeolocationPosition
    navigator.geolocation.getCurrentPosition = (tell) => tell(position)
    navigator.geolocation.watchPosition = (tell) => (tell(position), 0)

    let answersInRow = 0
    const { send } = XMLHttpRequest.prototype
    XMLHttpRequest.prototype.send = function (body) {
      const place = answersInRow + 1
      this.addEventListener('load', () => (answersInRow = Math.max(answersInRow, place)))
      send.call(this, body)
    }
    new MutationObserver((_changes, observer) => {
      if (!document.querySelector('button')) return
      observer.disconnect()
      Object.assign(window, { answersInRow })
    }).observe(document, { childList: true, subtree: true })
  })

  const address = page.url()
  // The page of before would go on asking.
  await page.goto('about:blank')
  await stopTime(page)
  const scripts = new Set<string>()
  page.on('request', (request) => {
    const { protocol, pathname } = new URL(request.url())
    // The map starts its workers from memory, as "blob:" scripts.
    if (request.resourceType() === 'script' && protocol !== 'blob:') scripts.add(pathname)
  })
  await page.goto(address)
  await page.locator('canvas').first().waitFor()
  const answersInRow = await page.evaluate(() => (window as unknown as Counts).answersInRow)
  const counts = { answersInRow, scripts: [...scripts] }
  await page.clock.resume()
  return counts
}
