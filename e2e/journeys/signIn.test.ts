import { expect, test } from '../test'

test('a code sent to the phone leads home, and whoever comes back is still in', async ({
  app,
  page,
}) => {
  await app.open()
  await page.getByRole('textbox').fill('ferow')
  await page.getByRole('button').press('Enter')
  await page.getByRole('button', { name: 'Log In' }).press('Enter')

  await expect(page.getByLabel('Enter your phone number')).toBeFocused()
  await page.keyboard.type('5145550123')
  await page.keyboard.press('Enter')

  const code = page.getByLabel('Verification Code')
  await expect(code).toBeFocused()
  await page.keyboard.type('00000')
  await page.keyboard.press('Enter')
  await page.getByRole('dialog').getByRole('button').press('Enter')
  await expect(code).toHaveAccessibleDescription('Try entering it again, or request a new one')

  // The wrong code is selected, so the right one takes its place.
  await page.keyboard.type((await app.lastCode()) ?? '')
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/:\d+\/$/)

  // The steps of the sign-in are still in the browser's history.
  await page.goBack()
  await expect(page).toHaveURL(/:\d+\/$/)
  await expect(page.getByRole('heading').first()).toBeVisible()

  await app.advance(24 * 3600)
  await page.reload()
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page).toHaveURL(/:\d+\/$/)
})

test('a phone number that single sign-on lacks is asked for until it is given', async ({
  app,
  page,
}) => {
  await app.open({ world: 'one-organisation', configuration: { AUTH_TYPE: 'sso' } })
  const identityService = page.waitForEvent('popup')
  await page.getByRole('button', { name: 'Log In with Ferrow ID' }).click()
  await (await identityService).getByRole('button', { name: 'Noa Lind' }).click()

  const phoneNumber = page.getByLabel('Enter your phone number')
  await expect(phoneNumber).toBeVisible()
  await page.reload()
  await phoneNumber.fill('+15145550177')
  await page.keyboard.press('Enter')

  await expect(page.getByLabel('Verification Code')).toBeFocused()
  await page.keyboard.type((await app.lastCode()) ?? '')
  await page.keyboard.press('Enter')
  await expect(page.getByLabel('First Name')).toBeVisible()
})
