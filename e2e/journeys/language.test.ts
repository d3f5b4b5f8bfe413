import { expect, test } from '../test'

test.use({ locale: 'de-DE' })

test("the first screen waits for the texts of the rider's language", async ({ app, page }) => {
  await page.route(/\/de-\w+\.js$/, async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 2000))
    await route.continue()
  })
  await app.open()
  const title = page.getByRole('heading', { level: 1 })
  await expect(title).toHaveText('Wählen Sie Ihr Verkehrsunternehmen')
  await expect(page.locator('html')).toHaveAttribute('lang', 'de')
})

test('texts that fail to come at first are on the screen once they have', async ({ app, page }) => {
  let isBroken = true
  await page.route(/\/de-\w+\.js$/, (route) => (isBroken ? route.abort() : route.continue()))
  await app.open()
  const title = page.getByRole('heading', { level: 1 })
  await expect(title).toHaveText('Choose your transit service')
  await page.getByRole('button', { name: 'Ferrow Transit' }).click()
  await expect(page).toHaveURL(/auth/)
  const address = page.url()

  isBroken = false
  await app.advance(10)
  await expect(page.locator('html')).toHaveAttribute('lang', 'de')
  expect(page.url()).toBe(address)
  await page.goBack()
  await expect(title).toHaveText('Wählen Sie Ihr Verkehrsunternehmen')
})
