import { expect, test } from '../test'

test('an edition without a required key says which, and starts all the same', async ({
  app,
  page,
}) => {
  await app.open({ configuration: { API_HOST: undefined, IS_E2E_TEST: undefined } })

  const alert = page.getByRole('dialog')
  await expect(alert).toHaveAccessibleName(
    'App is not correctly configured. "API_HOST,IS_E2E_TEST" keys are missing from configuration',
  )
  await page.keyboard.press('Enter')
  await expect(alert).toBeHidden()
})

test('a first start leads to the choice of a transit service, without an alert', async ({
  app,
  page,
}) => {
  await app.open()
  await expect(page.getByRole('button', { name: 'Ferrow Transit' })).toBeVisible()
  await app.advance(10)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('once the platform answers again, the app goes home by itself', async ({ app, page }) => {
  await app.openSignedIn()
  const home = page.url()
  await app.spoil({ method: 'GET', path: '/v1/global/mobileApps/*', kind: 'error', status: 503 })
  await page.reload()

  const retry = page.getByRole('button', { name: 'Retry' })
  await retry.click()
  await expect(retry).toBeEnabled()
  let hasReloaded = false
  page.on('load', () => (hasReloaded = true))

  await app.mend()
  await expect(retry).toBeHidden()
  await expect(page).toHaveURL(home)
  expect(hasReloaded).toBe(false)
})

test('the logo is there before any script, and scripts come compressed', async ({ app, page }) => {
  await page.route('**/*.js', (route) => route.abort())
  await app.open()
  const logo = page.locator('img')
  await expect(logo).toBeVisible()
  expect(await logo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBeGreaterThan(0)

  const script = await page.locator('script[defer]').last().getAttribute('src')
  const answer = await page.request.get(new URL(script ?? '', page.url()).href)
  expect(answer.headers()['content-encoding']).toBe('gzip')
})

test('a large window shows the app in a phone, and whole where the host forbids frames', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 })
  await app.open()
  const choice = { name: 'Ferrow Transit' }
  await expect(page.frameLocator('.phone').getByRole('button', choice)).toBeVisible()

  await page.route(/\/[^.]*$/, async (route) => {
    if (route.request().resourceType() !== 'document') return route.fallback()
    const response = await route.fetch()
    const headers = { ...response.headers(), 'x-frame-options': 'DENY' }
    await route.fulfill({ response, headers })
  })
  await page.reload()
  await expect(page.getByRole('button', choice)).toBeVisible()

  // One failure isn't for good: the line may have been lost just then.
  await page.unrouteAll()
  await page.reload()
  await expect(page.frameLocator('.phone').getByRole('button', choice)).toBeVisible()
})
