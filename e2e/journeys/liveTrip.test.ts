/*
 * Moves the clock of app and platform through rides and journeys while answers fail, buses run
 * late or the device's clock is wrong. Most tests open a prepared world, spoil or change
 * something, advance the time so that the app asks again, and then read the screen. The last test
 * measures instead how much React renders when nothing changes.
 */
import { countReactWork } from '../measure/reactWork'
import { screens } from '../screens/screens'
import { startTs } from '../startTime'
import { expect, test } from '../test'
import { journeyAhead, rideAhead, rideDueSoon } from '../townRecords'

test('the live trip tells where the vehicle is until the rider has arrived, and when it can’t know', async ({
  app,
  page,
}) => {
  const world = 'ride-arriving-in-4-minutes'
  await app.openSignedIn({ world, path: `/trip-navigator/request/${rideDueSoon.id}` })
  // Set before the reload, so that the page starts without knowing where the vehicle is and still
  // has to tell the arrival.
  await app.spoil({ kind: 'error', status: 503, path: '/v1/vehicles/*' })
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Vehicle arrives in 3 min' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).tap()
  await page.getByRole('button', { name: /^Vehicle arrives in 3 min/ }).tap()
  await expect(page.getByRole('heading', { name: 'Vehicle arrives in 3 min' })).toBeVisible()

  await app.spoil({ kind: 'error', status: 503, path: '/v1/requests/*' })
  await app.advance(30)
  await expect(page.getByText('No connection')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).tap()
  // Home has to tell of the lost connection, too, and not just the live trip.
  await app.advance(30)
  await expect(page.getByText('No connection')).toBeVisible()
  await page.getByRole('button', { name: /^Vehicle arrives in \d min/ }).tap()
  await app.mend()
  // Another status for the same path: 503 reads as a lost connection, 404 as a journey that
  // doesn't exist.
  await app.spoil({ kind: 'error', status: 404, path: '/v1/requests/*' })
  await app.advance(30)
  await expect(page.getByText('There is no ongoing journey')).toBeVisible()
  await app.mend()
  // With the three steps of 30 seconds before it, this makes 200 seconds since the start.
  await app.advance(110)
  await expect(page.getByRole('heading', { name: 'Vehicle is arriving soon' })).toBeVisible()
  await expect(page.getByText('No connection')).toBeHidden()
  // What to look out for, though at first nobody could tell.
  await expect(page.getByText('Blue Norvik Metro')).toBeVisible()

  // Now 300 seconds have passed, the rider is on board and the heading counts towards the dropoff.
  await app.advance(100)
  await expect(page.getByRole('heading', { name: /^Dropoff in \d min$/ })).toBeVisible()
  await app.advance(600)
  await expect(page.getByRole('heading', { name: 'Ride completed' })).toBeVisible()
  // Said to those who can't see it.
  await expect(page.locator('body > [aria-live]')).toHaveText('Ride completed')
})

test('the live trip opens on a late bus while that is still to come, and tells when it won’t', async ({
  app,
  page,
}) => {
  const path = `/trip-navigator/journey/${journeyAhead.id}`
  await app.openSignedIn({ world: 'journey-in-5-minutes', path })
  // The delay is in seconds, so the buses run 15 minutes late.
  await app.runBuses({ delay: 15 * 60 })
  // By the timetable the rider walks on from the bus.
  await app.advance(37 * 60)
  await page.reload()
  await expect(page.getByText('1 Departs in')).toBeInViewport()
  await page.getByRole('button', { name: 'Trip details' }).tap()
  await expect(page.getByText('32 min trip')).toBeVisible()
  // In the heading, of the bus and of the walk from it.
  await expect(page.getByText(/10:49 AM$/)).toHaveCount(3)
  await page.getByRole('button', { name: 'Back' }).tap()
  await app.runBuses({ isCancelled: true })
  // Long enough for the app to look again and learn of the cancellation.
  await app.advance(20)
  await expect(page.getByText('1 Cancelled').first()).toBeInViewport()
})

test('a ride without a driver is cancelled once, and the rider is told, though the answer gets lost', async ({
  app,
  page,
}) => {
  const confirmation = screens.find(({ name }) => name === 'Confirmation of a trip')!
  // Keeps the listed screen's path and the steps that lead to it, and replaces only its world by
  // one in which no driver is found.
  await app.openScreen({ ...confirmation, world: 'no-match' })
  await page.getByRole('button', { name: 'Request Ride' }).tap()
  await expect(page.getByRole('heading', { name: 'Confirming your ride' })).toBeVisible()
  // Whoever opens the app anew waits on.
  await page.goto(new URL('/', page.url()).href)
  await expect(page.getByRole('heading', { name: 'Confirming your ride' })).toBeVisible()

  // Has to be in place before the time advances, since the app sends the cancellation by itself
  // during those 25 seconds.
  await app.spoil({ kind: 'lost', path: '/v1/requests/*/cancellation' })
  await app.advance(25)
  await expect(page.getByText(/because we could not find a driver/)).toBeVisible()
  await page.getByRole('button', { name: 'OK', exact: true }).tap()
  // Leaves a minute in which a second cancellation would show up, if the app sent one.
  await app.advance(60)
  await expect(page.getByText(/^Sorry, your ride has been cancelled/)).toBeVisible()
  // The log still holds everything since `openScreen`, because going home through `page.goto` has
  // not started the world anew as `app.open` does.
  const cancellations = (await app.requests()).filter(({ path }) => path.endsWith('/cancellation'))
  expect(cancellations).toHaveLength(1)
})

test('a device whose clock is wrong tells when the vehicle really comes', async ({ app, page }) => {
  const world = 'ride-arriving-in-4-minutes'
  await app.openSignedIn({ world, path: `/trip-navigator/request/${rideDueSoon.id}` })
  // Seven minutes slow: reckoned from this clock, an arrival in 3 minutes would read as about 10.
  await page.clock.setSystemTime((startTs - 7 * 60) * 1000)
  await page.reload()
  await expect(page.getByRole('heading', { name: 'Vehicle arrives in 3 min' })).toBeVisible()
})

test('a trip is still ahead on a device whose clock is days ahead', async ({ app, page }) => {
  await app.openSignedIn({ world: 'many-trips', path: `/trips/request/${rideAhead.id}` })
  // By this clock, a ride due within the next two days would already lie in the past.
  await page.clock.setSystemTime((startTs + 2 * 24 * 60 * 60) * 1000)
  await page.reload()
  // At first the page shows what the list of trips says.
  await page.waitForLoadState('networkidle')
  await expect(page.getByRole('button', { name: 'Open in Trip Experience' })).toBeVisible()
})

test('a live trip draws nothing as long as there is nothing new', async ({ app, page }) => {
  const world = 'many-trips'
  const react = await countReactWork(page)
  await app.openSignedIn({ world, path: `/trip-navigator/request/${rideAhead.id}` })
  await expect(page.getByRole('heading', { name: /^Vehicle arrives/ })).toBeVisible()
  await page.waitForLoadState('networkidle')
  // The baseline is taken once the page has settled, so that only repeated requests count from
  // here on.
  const asked = (await app.requests()).length
  const work = await react.during(async () => {
    // Each round waits until its request has been made before time moves on. With 20 requests at
    // the start, the fourth round needs at least 24.
    for (let look = 1; look <= 4; look++) {
      await app.advance(5)
      await expect
        .poll(async () => (await app.requests()).length)
        .toBeGreaterThanOrEqual(asked + look)
    }
  })
  // The rounds above prove that the app kept asking, so zero renders can't come from an idle page.
  expect(work.renders).toBe(0)
})
