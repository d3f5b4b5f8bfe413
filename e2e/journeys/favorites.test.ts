import { expect, test } from '../test'

test('a rider gives home another place, does without it and adds it again from the map’s screen', async ({
  app,
  page,
}) => {
  const home = page.getByRole('button', { name: /^Home/ })
  // A stop may have the name of the place that it stands at.
  const choose = async (text: string, street: string) => {
    await page.getByRole('combobox', { name: 'Search Location' }).fill(text)
    await page.getByRole('option', { name: new RegExp(`${text}.*${street}`) }).tap()
  }
  await app.openSignedIn()
  await app.open({ path: '/settings/favorites' })
  await home.tap()
  await page.getByRole('button', { name: /^Address,/ }).tap()
  await choose('Town Library', 'Library Avenue')
  await page.getByRole('textbox', { name: 'Location notes' }).fill('Ring twice')
  await page.getByRole('button', { name: 'Confirm' }).tap()
  await expect(home).toContainText('Library Avenue')

  await home.tap()
  await page.getByRole('button', { name: 'Delete Favorite Location' }).tap()
  await page.getByRole('button', { name: 'Delete', exact: true }).tap()
  await expect(home).toBeHidden()

  await page.getByRole('button', { name: 'Back' }).tap()
  await page.getByRole('button', { name: 'Add Home' }).tap()
  await choose('Lakeside Hospital', 'Linden Street')
  await expect(page.getByRole('textbox', { name: 'Address name' })).toHaveValue('Home')
  await page.getByRole('button', { name: 'Confirm' }).tap()
  await expect(page).toHaveURL(({ pathname }) => pathname === '/')
  await expect(home).toContainText('Linden Street')
})
