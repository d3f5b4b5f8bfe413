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
