import { expect, test } from '../test'

test('addresses sign nobody out who has not agreed, and show no token', async ({ app, page }) => {
  await app.openSignedIn()
  const home = page.url()

  await page.goto(`${home}select-organization`)
  await expect(page).toHaveURL(home)

  await page.goto(await app.signInLink())
  await expect(page).toHaveURL(home)
  const question = page.getByRole('dialog', { name: 'Sign out and open this link?' })
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect(question).toBeHidden()
  await page.reload()
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page).toHaveURL(home)
})
