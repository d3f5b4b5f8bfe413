/*
 * Changes, deletes and adds favourite places through the search, then does the same for a point on
 * the map with the keyboard alone. `choose` does the searching for the first two tests. Several
 * steps start from `/settings/favorites` or its form, opened with the sign-in that `openSignedIn`
 * has left in the browser context.
 */
import type { Page } from '@playwright/test'

import { expect, test } from '../test'

/** A stop may have the name of the place that it stands at. */
async function choose(page: Page, text: string, street: string) {
  await page.getByRole('combobox', { name: 'Search Location' }).fill(text)
  // The street must follow the name within the option, which tells a place from a stop of the same
  // name elsewhere.
  await page.getByRole('option', { name: new RegExp(`${text}.*${street}`) }).tap()
}

test('a rider gives home another place, does without it and adds it again from the map’s screen', async ({
  app,
  page,
}) => {
  // The anchor keeps "Add Home" from matching, so this locator finds nothing once the favourite is
  // deleted.
  const home = page.getByRole('button', { name: /^Home/ })
  await app.openSignedIn()
  await app.open({ path: '/settings/favorites' })
  await home.tap()
  await page.getByRole('button', { name: /^Address,/ }).tap()
  await choose(page, 'Town Library', 'Library Avenue')
  await page.getByRole('textbox', { name: 'Location notes' }).fill('Ring twice')
  await page.getByRole('button', { name: 'Confirm' }).tap()
  await expect(home).toContainText('Library Avenue')

  await home.tap()
  await page.getByRole('button', { name: 'Delete Favorite Location' }).tap()
  // Without `exact`, the name would also match "Delete Favorite Location".
  await page.getByRole('button', { name: 'Delete', exact: true }).tap()
  await expect(home).toBeHidden()

  await page.getByRole('button', { name: 'Back' }).tap()
  await page.getByRole('button', { name: 'Add Home' }).tap()
  await choose(page, 'Lakeside Hospital', 'Linden Street')
  await expect(page.getByRole('textbox', { name: 'Address name' })).toHaveValue('Home')
  await page.getByRole('button', { name: 'Confirm' }).tap()
  // Compares the path alone, so a query in the address doesn't matter.
  await expect(page).toHaveURL(({ pathname }) => pathname === '/')
  await expect(home).toContainText('Linden Street')
})

test('a new favourite has the name of its place until the rider writes another', async ({
  app,
  page,
}) => {
  const name = page.getByRole('textbox', { name: 'Address name' })
  const address = page.getByRole('button', { name: /^Address,/ })
  await app.openSignedIn()
  await app.open({ path: '/settings/favorites/set-location?type=other' })
  await choose(page, 'Lakeside Hospital', 'Linden Street')
  // The name hasn't been touched yet, so it has to follow the second choice.
  await address.tap()
  await choose(page, 'Town Library', 'Library Avenue')
  await expect(name).toHaveValue('Town Library')

  await name.fill('Books')
  await address.tap()
  await choose(page, 'Lakeside Hospital', 'Linden Street')
  // Once written by hand, the name outlasts a change of address.
  await expect(name).toHaveValue('Books')
})

test('by keyboard alone a place on the map becomes a favourite', async ({ app, page }) => {
  await app.openSignedIn({ path: '/settings/favorites/set-location?type=other' })
  // The arrow key needs an option to move to, so the list has to be there first.
  await page.getByRole('option', { name: 'Set on map' }).waitFor()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', { name: 'Set Favorite Location' })).toBeFocused()

  const confirm = page.getByRole('button', { name: 'Confirm' })
  // A disabled button is left out of the tab order, and the two Tabs below would then end
  // elsewhere.
  await expect(confirm).toBeEnabled()
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await expect(confirm).toBeFocused()
  await page.keyboard.press('Enter')
  // A point on the map gets its address as its name, in a form such as "12 Library Avenue,
  // Ferrow".
  await expect(page.getByRole('textbox', { name: 'Address name' })).toHaveValue(/\d+ .+, Ferrow/)
})
