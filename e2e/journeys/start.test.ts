import { expect, test } from '../test'

test('an edition without a required key says which, and starts all the same', async ({
  app,
  page,
}) => {
  await app.open({ configuration: { API_HOST: undefined, IS_E2E_TEST: undefined } })

  const alert = page.getByRole('dialog')
  await expect(alert).toHaveAccessibleName(
    'App is not correctly configured. "API_HOST,IS_E2E_TEST" keys are missing from configuration',
  )
  await page.keyboard.press('Enter')
  await expect(alert).toBeHidden()
})
