import { expect, test } from '../test'

test('a login outlives an outage and a reload; once refused, it ends where one can sign in', async ({
  app,
  page,
  context,
}) => {
  await app.openSignedIn()
  const home = page.url()
  const pill = page.getByText('No connection', { exact: true })

  await context.setOffline(true)
  await expect(pill).toBeVisible()
  await app.advance(10)
  await context.setOffline(false)
  await expect(async () => {
    await app.advance(1)
    await expect(pill).toBeHidden({ timeout: 100 })
  }).toPass()
  await page.reload()
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page).toHaveURL(home)

  // No notification reaches a browser.
  expect((await app.requests()).map(({ path }) => path)).not.toContain('/v1/devices')

  await app.spoil({ method: 'GET', path: '/v1/*', kind: 'error', status: 401 })
  await app.spoil({ method: 'GET', path: '/v1/users/me/rider', kind: 'error', status: 401 })
  await app.advance(60)

  const alert = page.getByRole('dialog', { name: 'You are no longer logged in' })
  await alert.getByRole('button', { name: 'OK' }).click()
  await app.mend()
  await expect(page.getByRole('button', { name: 'Ferrow Transit' })).toBeVisible()
  await app.advance(10)
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('who signs out in one window, and in again, does so in all of them', async ({
  app,
  page,
  context,
}) => {
  await app.openSignedIn()
  const other = await context.newPage()
  await other.goto(`${page.url()}payments`)
  await other.getByRole('heading').first().waitFor()

  await page.goto(`${page.url()}settings/profile`)
  await page.getByRole('button', { name: 'Sign Out' }).click()
  await expect(other.getByRole('button', { name: 'Ferrow Transit' })).toBeVisible()

  await page.goto(await app.signInLink())
  await expect(other.getByRole('button', { name: /Where to, Robin/ })).toBeVisible()
})
