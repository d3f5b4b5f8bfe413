/*
 * Checks the map by what surrounds it: the place of its canvas, the stop markers in view and the
 * address after a tap. Touches go to fixed points of the window, so these tests depend on its size
 * and on how high the sheet stands. Several wait for a stop's marker first, as a sign that the map
 * is there.
 */
import { expect, test } from '../test'
import { library, station } from '../townRecords'

const stop = ({ id }: { id: string }) => `map-stop-marker-${id}`

test('one map serves home and its places, and keeps its middle above the sheet', async ({
  app,
  page,
}) => {
  await app.openSignedIn()
  const map = page.locator('canvas')
  const search = page.getByRole('button', { name: 'Where to, Robin?' })
  const topOf = async (element: typeof map) => Math.round((await element.boundingBox())!.y)
  // Half of the 45 percent of the window that the sheet covers.
  await expect.poll(() => topOf(map)).toBe(-190)
  // Marks this very canvas; a map that was built anew on the way would lack the attribute at the
  // end.
  await map.evaluate((element) => element.setAttribute('data-first', ''))

  const searchTop = await topOf(search)
  await page.mouse.move(195, 476)
  await page.mouse.down()
  await page.mouse.move(195, 456)
  await page.mouse.move(195, 376, { steps: 5 })
  // Measured while the button is still down, before the sheet can settle at a height of its own.
  const risen = searchTop - (await topOf(search))
  expect(risen).toBeGreaterThan(50)
  // The map moves half as far as the sheet: a rise of 80 puts its top at -230. One pixel is
  // allowed for rounding.
  expect(Math.abs(-190 - (await topOf(map)) - risen / 2)).toBeLessThanOrEqual(1)
  await page.mouse.up()

  await page.touchscreen.tap(300, 100)
  await expect(page.getByRole('button', { name: 'Set as dropoff' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).tap()
  // Screen readers and keyboards go on where home begins.
  await expect(search).toBeFocused()
  await expect(page.locator('canvas')).toHaveAttribute('data-first')
})

test('the address of a place leads the map there', async ({ app, page }) => {
  await app.openScreen({
    name: 'Stop',
    world: 'town',
    path: `/poi/stop/${station.id}`,
  })
  await expect(page.getByTestId(stop(station))).toBeInViewport()
})

test('the map shows where the services go until the position comes, and then the rider', async ({
  app,
  page,
  context,
}) => {
  // `open` grants this only along with a location, and here the position is to be allowed but not
  // yet known.
  await context.grantPermissions(['geolocation'])
  await app.openSignedIn({ location: null })
  await expect(page.getByTestId(stop(station))).toBeInViewport()
  // Shows that the first view doesn't already cover the library, so its appearance below comes
  // from the new position.
  await expect(page.getByTestId(stop(library))).toBeHidden()

  const [longitude, latitude] = library.location.coordinates
  await context.setGeolocation({ latitude, longitude })
  await app.advance(10)
  await expect(page.getByTestId(stop(library))).toBeInViewport()
})

test('two quick taps look closer, and select no place', async ({ app, page }) => {
  await app.openSignedIn()
  const followsRider = page.getByTestId('centerLocationButton')
  await expect(followsRider).toBeChecked()
  await expect(page.getByTestId(stop(station))).toBeAttached()
  // A busy machine may take long between the two.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))
  await page.touchscreen.tap(300, 200)
  await page.touchscreen.tap(300, 200)
  await page.clock.resume()
  // The map no longer follows the rider, which shows that the taps have reached it.
  await expect(followsRider).not.toBeChecked()
  // A single tap that was merely held back would have opened a place by now.
  await app.advance(1)
  await expect(page).toHaveURL(/\/$/)
})

test('a finger that rests on the map selects the place under it, on home and on another place', async ({
  app,
  page,
  context,
}) => {
  await app.openSignedIn()
  await expect(page.getByTestId(stop(station))).toBeAttached()
  const device = await context.newCDPSession(page)
  // `touchEnd` is sent without points, as the protocol demands once the last finger has left.
  const touch = (type: 'touchStart' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    device.send('Input.dispatchTouchEvent', { type, touchPoints })

  /** A finger that meets a map in motion only stops it, and has to rest there once more. */
  async function selectPlace(x: number, y: number) {
    const before = page.url()
    // Leaves out the place that is already open; otherwise the second call would succeed before
    // its touch had done anything.
    const isOther = (url: URL) => url.pathname === '/poi' && url.href !== before
    await expect(async () => {
      await touch('touchStart', { x, y })
      // The finger is lifted after a timeout as well, so that the next try can put it down afresh.
      await page.waitForURL(isOther, { timeout: 5000 }).finally(() => touch('touchEnd'))
    }).toPass()
  }

  await selectPlace(300, 250)
  await selectPlace(100, 300)
  await page.getByRole('button', { name: 'Back' }).tap()
  // One step back leads home even after two places, so the second has taken the first one's place
  // in the history.
  await expect(page).toHaveURL(/\/$/)
})

test('a map whose look got lost on the way asks for it again', async ({ app, page }) => {
  // Listens before the app opens, since the failure could otherwise pass unnoticed; it is awaited
  // further down.
  const isLost = page.waitForEvent('requestfailed', (request) => /style/.test(request.url()))
  // Only the first request is broken off, so a second one gets through.
  await page.route('**/style.json', (route) => route.abort(), { times: 1 })
  await app.openSignedIn()
  await isLost
  await app.advance(5)
  await expect(page.getByTestId(stop(station))).toBeAttached()
})
