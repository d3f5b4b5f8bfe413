/*
 * Books a ride for someone else from a browser set to Oslo, and checks that the chosen day and
 * hour are read on Toronto's clock. The two ends travel in the address; then the rider, the time,
 * the pickup and the service are settled in turn. The steps follow the screens of the app, so
 * their order can't change.
 */
import { expect, test } from '../test'
import { library, station } from '../townRecords'

test.use({ timezoneId: 'Europe/Oslo' })

test('a trip is planned on the service’s clock, by whoever books for another, from far away', async ({
  app,
  page,
}) => {
  // Coordinates hold longitude first, so latitude is index 1: `endOf('pickup', library)` gives
  // `pickupLat` and `pickupLng`.
  const endOf = (end: string, { location }: typeof library) => ({
    [`${end}Lat`]: `${location.coordinates[1]}`,
    [`${end}Lng`]: `${location.coordinates[0]}`,
  })
  const trip = new URLSearchParams({
    ...endOf('pickup', library),
    ...endOf('dropoff', station),
    isScheduled: 'true',
  })
  await app.openSignedIn({ world: 'rides-for-others' })
  await app.open({ world: 'rides-for-others', path: `/plan-trip?${trip}` })
  await page.getByRole('radio', { name: /Alma Hale/ }).tap()
  await page.getByRole('button', { name: 'Done' }).tap()

  const pick = async (row: string, value: string) => {
    await page.getByRole('button', { name: `${row}, ` }).tap()
    await page.getByRole('dialog').getByLabel(row).fill(value)
    await page.getByRole('button', { name: 'OK', exact: true }).tap()
  }
  // Swedish dates read year-month-day, the form a date field takes: on 12 May 2027 this gives
  // 2027-05-13, by Toronto's calendar and not the browser's.
  const tomorrow = await page.evaluate(() =>
    new Date(Date.now() + 24 * 3600 * 1000).toLocaleDateString('sv', {
      timeZone: 'America/Toronto',
    }),
  )
  await pick('Date', tomorrow)
  await pick('Time', '17:00')
  await expect(page.getByRole('tab', { name: 'Leave At' })).toHaveAttribute('aria-selected', 'true')
  await page.getByRole('button', { name: /^Confirm Booking Time.* 5:00 PM/ }).tap()

  await page.getByRole('button', { name: 'Confirm Pickup Location' }).press('Enter')
  await expect(page.getByRole('button', { name: /Leave tomorrow at 5:00 PM/ })).toBeVisible()
  await expect(page.getByRole('button', { name: /1 Requirement/ })).toBeVisible()
  await expect(page.getByRole('radio').first()).toBeVisible()

  await page.getByRole('button', { name: /^Select / }).press('Enter')
  const book = page.getByRole('button', { name: /^Schedule Ride/ })
  // Pressing a key doesn't check that the button is ready, so its busy state is waited out first.
  await expect(book).not.toHaveAttribute('aria-busy', 'true')
  await book.press('Enter')
  await expect(page).toHaveURL(/\/trips\/request\//)
  // Not to the confirmation, which would book the trip again.
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Where to, Robin?' })).toBeVisible()
})
