/*
 * Opens the listed screens, has axe look for violations of the WCAG A and AA rules, and fails on
 * those that `fixedColors` doesn't excuse. A separate test walks through the rider guide by
 * keyboard and follows where the focus goes.
 */
import { AxeBuilder } from '@axe-core/playwright'

import { fixedColors } from '../fixedColors'
import { screens } from '../screens/screens'
import { expect, test } from '../test'

type Colors = { fgColor?: string; bgColor?: string }

/**
 * An entry without `on` takes the found background as its own, so its text colour is excused on
 * any background.
 */
const isFixed = ({ fgColor, bgColor }: Colors) =>
  fixedColors.some(({ text, on = bgColor }) => text === fgColor && on === bgColor)

// What still fades in has too little contrast.
test.use({ contextOptions: { reducedMotion: 'reduce' } })

for (const screen of screens.filter(({ looksLikeAnother }) => !looksLikeAnother)) {
  test(`${screen.name}: nothing keeps anyone from using it`, async ({ app, page }) => {
    await app.openScreen(screen)
    const { violations } = await new AxeBuilder({ page })
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
      .analyze()
    // A node is dropped as soon as one of its checks reports an excused pair of colours. Checks
    // may carry no data, hence the empty object.
    const faults = violations.flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any }) => !any.some(({ data }) => isFixed((data ?? {}) as Colors)))
        .map(({ html, failureSummary }) => `${id}: ${failureSummary}\n${html}`),
    )
    expect(faults).toEqual([])
    // Strict: a second title would fail, too.
    await expect(page.getByRole('heading', { level: 1 })).toHaveText(/\S/)
    // A radio group without a label wouldn't tell what is being chosen.
    await expect(page.locator('[role=radiogroup]:not([aria-label])')).toHaveCount(0)
  })
}

test('the keyboard goes through a page of the rider guide without turning it', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ path: '/onboarding' })
  const next = page.getByRole('button', { name: 'Next' })
  await expect(page.getByRole('heading', { name: 'Welcome to Ferrow Transit' })).toBeFocused()
  await next.press('Enter')
  await expect(page.getByRole('heading', { name: 'Book a Ride in Seconds' })).toBeFocused()
  // To the page itself, which can be scrolled, and to what follows.
  await page.keyboard.press('Shift+Tab')
  // Going back and forth must end on the button, which shows that the new page left the tab order
  // intact.
  await page.keyboard.press('Tab')
  await expect(next).toBeFocused()
  await next.press('Enter')
  await expect(page.getByRole('heading', { name: 'Pay for your ride in the app' })).toBeFocused()
})
