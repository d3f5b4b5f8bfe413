import type { Page } from '@playwright/test'

import type { AppUnderTest } from '../AppUnderTest'
import { expect, test } from '../test'

/** Robin is asked where to go, with the pickup where they stand. */
async function openSearch(app: AppUnderTest, page: Page) {
  await app.openSignedIn({ world: 'places-checked' })
  await page.getByRole('button', { name: 'Where to, Robin?' }).press('Enter')
  await expect(page.getByRole('combobox', { name: 'Where to?' })).toBeFocused()
}

test('by keyboard alone a rider finds a place and comes to the pickup’s confirmation', async ({
  app,
  page,
}) => {
  await openSearch(app, page)
  await page.keyboard.type('libr')
  const library = page.getByRole('option', { name: /Town Library/ }).last()
  await library.waitFor()
  while ((await library.getAttribute('aria-selected')) !== 'true') {
    await page.keyboard.press('ArrowDown')
  }
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/\/plan-trip\/pickup-confirm$/)

  await page.goBack()
  await expect(page.getByRole('button', { name: 'Where to, Robin?' })).toBeFocused()
})

test('a place on the map is named, and refused where no service goes', async ({ app, page }) => {
  await openSearch(app, page)
  await page.getByRole('option', { name: 'Set on map' }).tap()
  const confirm = page.getByRole('button', { name: 'Confirm' })
  await expect(page.getByRole('button', { name: /Where to\?, \d+ .+, Ferrow/ })).toBeVisible()
  await expect(confirm).toBeEnabled()

  const drag = async () => {
    await page.mouse.move(370, 700)
    await page.mouse.down()
    await page.mouse.move(20, 250, { steps: 5 })
    await page.mouse.up()
  }
  await expect(async () => {
    await drag()
    await expect(page.getByText(/^Dropoff isn't in service area/)).toBeVisible({ timeout: 1000 })
  }).toPass()
  await expect(confirm).toBeDisabled()
})
