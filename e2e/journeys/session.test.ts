import { expect, test } from '../test'

test('a login that the platform no longer accepts ends where one can sign in, with one alert', async ({
  app,
  page,
}) => {
  await app.openSignedIn()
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
