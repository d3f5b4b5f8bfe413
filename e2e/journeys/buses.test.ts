/*
 * Follows a rider from a stop's marker into its departures, lets time pass until the first bus has
 * gone, then opens the earlier stops and a detour notice.
 */
import { expect, test } from '../test'

test('a rider follows the next bus, and reads what has changed on its way', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'buses-around' })
  // The nearest stop is on both lines' way.
  await page.getByRole('button', { name: /^1, Ferrow Station/ }).tap()
  await expect(page.getByRole('heading', { name: 'Ferrow Station' })).toBeVisible()
  const departures = page.getByRole('tab')
  await expect(departures.first()).toHaveAttribute('aria-selected', 'true')

  // Picks the second departure, so that the test can tell a selection that stays with its bus from
  // one that stays with its position.
  await departures.nth(1).tap()
  await expect(departures.nth(1)).toHaveAttribute('aria-selected', 'true')
  // The first one has left by then, and the picked one is the next.
  const minutes = parseInt(await departures.first().innerText(), 10) || 0
  // One minute more than shown gets past the departure: "5 min" advances 360 seconds, and a text
  // without a leading number counts as 0 and advances 60.
  await app.advance((minutes + 1) * 60)
  await expect(departures.first()).toHaveAttribute('aria-selected', 'true')
  await expect(departures.nth(1)).toHaveAttribute('aria-selected', 'false')

  await page.getByRole('button', { name: 'Show previous stops' }).press('Enter')
  await expect(page.getByText('Harbour Ferry Terminal')).toBeVisible()
  // The stops that open up mustn't push the button out of sight.
  await expect(page.getByRole('button', { name: 'Hide previous stops' })).toBeInViewport()
  await page.getByRole('button', { name: /^Detour on Main St/ }).tap()
  await expect(page.getByRole('heading', { name: 'Detour on Main Street tonight' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).tap()
  await expect(page.getByRole('heading', { name: 'Ferrow Station' })).toBeVisible()
})
