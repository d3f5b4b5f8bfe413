import { expect, test } from '../test'

test('notices to accept come one after the other, and only until they are accepted', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'news-to-accept' })
  const accept = page.getByRole('button', { name: 'Accept' })
  const first = page.getByText('Vehicles wait for two minutes only')
  await expect(first).toBeVisible()
  // It lies open: the next look for news opens no other one.
  await app.advance(130)
  await accept.last().tap()
  // Until it has closed, its button is the last one.
  await expect(first).toBeHidden()
  await expect(page.getByText('Masks are worn again')).toBeVisible()
  // Right after the first, the app would take a second tap for an unsteady hand's.
  await app.advance(1)
  await accept.last().tap()

  const news = page.getByTestId('homeAnnouncementsButton')
  await news.tap()
  await expect(page.getByText('Summer fares from Monday on')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).tap()
  await page.reload()
  await expect(news).toHaveAccessibleName('Announcements')
  await page.waitForLoadState('networkidle')
  await expect(accept).toHaveCount(0)
})
