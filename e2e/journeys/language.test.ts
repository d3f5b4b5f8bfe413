/*
 * Runs the app in a German browser and holds back or breaks the script with the German texts. The
 * first test expects the app to wait for slow texts; the second expects English at first, then
 * German without a reload or a loss of input.
 */
import { expect, test } from '../test'

test.use({ locale: 'de-DE' })

test("the first screen waits for the texts of the rider's language", async ({ app, page }) => {
  await page.route(/\/de-\w+\.js$/, async (route) => {
    // This wait runs in the test's own process, so it takes two real seconds whatever the page's
    // clock says.
    await new Promise((resolve) => setTimeout(resolve, 2000))
    await route.continue()
  })
  await app.open()
  const title = page.getByRole('heading', { level: 1 })
  await expect(title).toHaveText('Wählen Sie Ihr Verkehrsunternehmen')
  await expect(page.locator('html')).toHaveAttribute('lang', 'de')
})

test('texts that fail to come at first are on the screen once they have, beside what was typed', async ({
  app,
  page,
}) => {
  let isBroken = true
  // The flag is read at each request, so changing it later is enough to let the texts through.
  await page.route(/\/de-\w+\.js$/, (route) => (isBroken ? route.abort() : route.continue()))
  await app.open()
  const title = page.getByRole('heading', { level: 1 })
  await expect(title).toHaveText('Choose your transit service')
  await page.getByRole('button', { name: 'Ferrow Transit' }).click()
  await expect(page).toHaveURL(/auth/)
  await page.getByRole('button', { name: 'Log In' }).click()
  const field = page.getByRole('textbox', { name: 'Phone number' })
  await field.fill('+1 514 555 01')

  isBroken = false
  // Gives the app time to ask for the texts again.
  await app.advance(10)
  await expect(title).toHaveText('Ihre Telefonnummer')
  // Who is signing in goes on where they were.
  await expect(page.getByRole('textbox')).toHaveValue('+1 514 555 01')
  await page.goBack()
  await page.goBack()
  await expect(title).toHaveText('Wählen Sie Ihr Verkehrsunternehmen')
})
