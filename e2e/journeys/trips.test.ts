/*
 * Cancels a booked trip from the list of trips and expects to end on its own page, marked as
 * cancelled, despite the second press.
 */
import { expect, test } from '../test'
import { rideAhead } from '../townRecords'

test('a cancelled trip says so at the top of its page, also after two presses in one moment', async ({
  app,
  page,
}) => {
  const path = `/trips/request/${rideAhead.id}`
  await app.openSignedIn({ world: 'many-trips' })
  await app.open({ world: 'many-trips', path: '/trips' })
  await page.getByRole('button', { name: /Pickup/ }).tap()
  await page.getByRole('button', { name: 'Cancel Trip' }).tap()
  await page.getByRole('radio', { name: 'Plans Changed' }).tap()
  await page
    .getByRole('button', { name: 'Confirm Cancellation' })
    .evaluate((button: HTMLElement) => {
      // Both clicks run in one call within the page, so no round trip from the test gives the app
      // time between them.
      button.click()
      button.click()
    })
  await expect(page.getByText('Cancelled')).toBeInViewport()
  await expect(page).toHaveURL(({ pathname }) => pathname === path)
})
