/*
 * Opens addresses that could end a session or lead to another site, and checks that the app stays
 * where it was until the rider acts.
 */
import { expect, test } from '../test'

test('addresses sign nobody out who has not agreed, and show no token', async ({ app, page }) => {
  await app.openSignedIn()
  const home = page.url()

  await page.goto(`${home}select-organization`)
  await expect(page).toHaveURL(home)

  await page.goto(await app.signInLink())
  // Even while the question is open, the address bar shows plain home and nothing of the link.
  await expect(page).toHaveURL(home)
  const question = page.getByRole('dialog', { name: 'Sign out and open this link?' })
  await question.getByRole('button', { name: 'Cancel' }).click()
  await expect(question).toBeHidden()
  // A reload would bring out a session that was lost in spite of the cancelling.
  await page.reload()
  await expect(page.getByRole('heading').first()).toBeVisible()
  await expect(page).toHaveURL(home)
})

test('an address opens no page; the app itself does', async ({ app, context, page }) => {
  await app.openSignedIn()
  const home = page.url()
  await page.goto(`${home}modals/webview?uri=${encodeURIComponent('https://evil.example/login')}`)
  const answers = page.getByRole('button', { name: /Tap to learn more/ })
  await answers.waitFor()
  // The address alone has opened no second page; only the tap below may do so.
  expect(context.pages()).toHaveLength(1)

  await answers.click()
  await expect.poll(() => context.pages().length).toBe(2)
})
