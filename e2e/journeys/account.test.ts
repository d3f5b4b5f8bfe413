/*
 * Goes from the account page to the list of organisations and back through the entry marked as
 * logged in, with no step that enters a code.
 */
import { expect, test } from '../test'

test('riders leave for another organisation and come back without a code', async ({
  app,
  page,
}) => {
  const change = page.getByRole('button', { name: 'Change from Ferrow Transit' })
  await app.openSignedIn({ world: 'account-in-use' })
  await page.getByRole('button', { name: 'Account Settings' }).tap()
  await change.tap()
  await page.getByRole('button', { name: 'Ferrow Transit Logged in' }).tap()
  await page.getByRole('button', { name: 'Account Settings' }).tap()
  await expect(change).toBeVisible()
})
