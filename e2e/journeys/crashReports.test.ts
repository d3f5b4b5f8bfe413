/*
 * Catches what the app sends to the crash-report service, provokes a failing request and checks
 * that the report names its path without query parameters.
 */
import { expect, test } from '../test'

test('an edition with a crash-report service tells it of a failure, and of no query', async ({
  app,
  page,
}) => {
  const reports: string[] = []
  await page.route('https://reports.example/**', async (route) => {
    reports.push(route.request().postData() ?? '')
    await route.fulfill({ json: {} })
  })
  const key = '0123456789abcdef'.repeat(2)
  await app.openSignedIn({
    configuration: { CRASH_REPORT_ADDRESS: `https://${key}@reports.example/7` },
  })
  // Set only after signing in, so that the failure meets the reload and not the sign-in.
  await app.spoil({ method: 'GET', path: '/v1/services', kind: 'error' })
  await page.reload()

  const reported = () => reports.find((report) => report.includes('"logTitle"'))
  await expect.poll(reported).toContain('/v1/services"')
  expect(reported()).not.toMatch(/token|status=|limit=/)
})
