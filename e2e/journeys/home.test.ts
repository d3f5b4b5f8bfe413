import { expect, test } from '../test'
import { library } from '../townRecords'

test('a stop on the map is one step from home, and a favourite place starts a trip', async ({
  app,
  page,
}) => {
  const [longitude, latitude] = library.location.coordinates
  await app.openSignedIn({ location: { latitude: latitude + 0.0005, longitude } })
  await expect(page.getByRole('button', { name: 'Where to, Robin?' })).toBeVisible()
  const places = page.getByRole('button', { name: /^(Home|Work|Westside Gym|Add .+)$/ })
  await expect(places).toHaveText([/Home/, /Work/, /Westside Gym/, /Add favorite/])
  const home = page.url()

  await page.getByTestId(`map-stop-marker-${library.id}`).tap()
  await expect(page.getByRole('heading', { name: 'Town Library' })).toBeVisible()
  // The stop stays marked, so that a tap beside it is the way back.
  await page.touchscreen.tap(60, 120)
  await expect(page).toHaveURL(home)

  await page.getByRole('button', { name: 'Work' }).tap()
  // Before the first trip comes the rider guide; after it nothing but the pickup is to be confirmed.
  await expect(page).toHaveURL(/\/onboarding\?flow=PickupConfirm$/)
  await page.goBack()
  await expect(page.getByRole('button', { name: 'Work' })).toBeFocused()
})

test('home opens where the agency is large, and shows all that the rider has saved', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'large-agency' })
  await expect(page.getByRole('button', { name: 'Where to, Robin?' })).toBeVisible()
  await expect(page.getByRole('button', { name: /^Friend 60/ })).toBeAttached()
})
