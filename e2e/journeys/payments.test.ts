import type { Page } from '@playwright/test'

import type { AppUnderTest } from '../AppUnderTest'
import { openOptions, plannedTrip } from '../screens/screens'
import { expect, test } from '../test'
import { pass } from '../townRecords'

test('a card that is listed late is found, the old default stays, and a removed card is gone', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'many-ways-to-pay', path: '/payments' })
  const sheet = page.frameLocator('dialog iframe')
  const addCard = async () => {
    await page.getByRole('button', { name: 'Add a Card' }).click()
    await page.getByRole('button', { name: 'Card', exact: true }).click()
  }
  await addCard()
  await sheet.getByRole('button', { name: 'Cancel' }).click()
  await page.getByRole('button', { name: 'Back' }).last().click()

  await addCard()
  await sheet.getByText('listed 3 seconds late').click()
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await page.getByRole('button', { name: 'Keep previous default' }).click()
  await expect(page.getByRole('button', { name: /Default Payment Method/ })).toContainText('4242')

  await app.spoil({ kind: 'lost', method: 'DELETE', times: 1 })
  const added = page.getByRole('button', { name: 'Visa • 0341' })
  await added.click()
  // Two taps at one place in half a second are an unsteady hand's.
  await app.advance(1)
  await page.getByRole('button', { name: 'Remove Card' }).click()
  await expect(page.getByRole('button', { name: 'Mastercard • 3155' })).toBeVisible()
  await expect(added).toBeHidden()
})

test('the chosen way to pay returns to the screen that asked, also when it was added on the way', async ({
  app,
  page,
}) => {
  const path = `/payments/select-payment?cash=true&redirect=${encodeURIComponent('/payments/promos?of=50%25')}`
  await app.openSignedIn({ world: 'many-ways-to-pay', path })
  await page.getByRole('button', { name: 'Add Payment Method' }).click()
  await page.getByRole('button', { name: 'Card', exact: true }).click()
  const sheet = page.frameLocator('dialog iframe')
  await sheet.getByText('Amex 1005').click()
  await sheet.getByRole('button', { name: 'Confirm' }).click()
  await page.getByRole('button', { name: 'Set as default' }).click()
  await expect(page.getByRole('radio', { name: 'Amex • 1005' })).toBeChecked()
  await page.getByRole('button', { name: 'Confirm Payment Method' }).click()
  await page.waitForURL(/\/payments\/promos\?of=50%25&paymentMethodId=[\da-f-]+/)
})

test('a top-up that was cut off is told as what it is, and the next press pays in once more', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'paid-beforehand' })
  await app.open({ world: 'paid-beforehand', path: '/payments/wallet/add' })
  const add = page.getByRole('button', { name: 'Add $10.00' })
  const choose = () => page.getByRole('button', { name: '$10', exact: true }).click()
  const countTopUps = async () =>
    (await app.requests()).filter(({ path }) => path.endsWith('/addBalance')).length

  await choose()
  // The platform takes the money, and the answer never comes.
  await page.route('**/addBalance', (route) => void route.fetch(), { times: 1 })
  await add.click()
  await expect.poll(countTopUps).toBe(1)
  await page.reload()
  await choose()
  await expect(page.getByText('Your new balance will be $51.50')).toBeVisible()
  await add.click()
  await expect(page.getByText('Your earlier attempt did go through')).toBeVisible()
  expect(await countTopUps()).toBe(1)

  await page.getByRole('button', { name: 'OK', exact: true }).click()
  await add.click()
  await expect.poll(countTopUps).toBe(2)
})

const pay = { name: 'Pay $30.00' }

async function openPassInTwoWindows(app: AppUnderTest, page: Page) {
  const path = `/payments/fare-passes/purchase?farePassId=${pass.id}`
  await app.openSignedIn({ world: 'paid-beforehand', path })
  const other = await page.context().newPage()
  await other.goto(page.url())
  await other.getByRole('button', pay).waitFor()
  return other
}

test('what was charged in vain in one window pays in another one', async ({ app, page }) => {
  const other = await openPassInTwoWindows(app, page)

  await app.spoil({
    kind: 'error',
    status: 400,
    path: '/v1/farePassAllocations',
    method: 'POST',
    times: 1,
  })
  await page.getByRole('button', pay).click()
  await expect(page.getByText('You have been charged $30.00')).toBeVisible()
  await other.getByRole('button', pay).click()
  await other.waitForURL(/\/fare-passes\/[\da-f-]{36}$/)
  const charges = (await app.requests()).filter(
    ({ method, path: asked }) => method === 'POST' && asked === '/v1/charges',
  )
  expect(charges).toHaveLength(1)
})

test('who is signed out between charge and purchase reads of the money at home, once', async ({
  app,
  page,
}) => {
  const path = `/payments/fare-passes/purchase?farePassId=${pass.id}`
  await app.openSignedIn({ world: 'paid-beforehand', path })
  await app.spoil({
    kind: 'error',
    status: 401,
    path: '/v1/farePassAllocations',
    method: 'POST',
    times: 1,
  })
  await page.getByRole('button', pay).click()
  const signedOut = page.getByRole('dialog', { name: 'You are no longer logged in' })
  await signedOut.getByRole('button', { name: 'OK' }).click()

  await page.goto(await app.signInLink())
  const told = page.getByRole('dialog', { name: 'Before you go on' })
  await expect(told).toContainText('You have been charged $30.00. To get it back')
  await told.getByRole('button', { name: 'OK' }).click()
  await page.reload()
  await expect(page.getByRole('button', { name: /Where to, Robin/ })).toBeVisible()
  await app.advance(10)
  await expect(told).toBeHidden()
})

test('who consents at their bank pays once for a ride, though the platform hears of it late', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'many-ways-to-pay', path: plannedTrip })
  await app.delayCardProcessor(5)
  await openOptions(page, 'radio')
  await page.getByRole('button', { name: /^Payment/ }).tap()
  await page.getByRole('radio', { name: 'Mastercard • 3155' }).tap()
  await page.getByRole('button', { name: 'Confirm Payment Method' }).tap()
  await page.getByRole('button', { name: 'Select Ferrow Flex' }).tap()
  await page.getByRole('button', { name: 'Request Ride' }).tap()
  // By keyboard: a tap is lost until the frame is drawn, which a test doesn't see.
  await page.frameLocator('iframe').getByRole('button', { name: 'Yes, pay' }).press('Enter')
  await page.waitForURL(/\/request\//)

  const calls = (await app.requests()).filter(({ method }) => method === 'POST')
  const answersTo = (asked: string) =>
    calls.filter((call) => call.path === asked).map(({ status }) => status)
  expect(answersTo('/v1/charges')).toEqual([201])
  expect(answersTo('/v1/requests')).toEqual([400, 201])
})

test('what is bought in two windows at once is bought once', async ({ app, context, page }) => {
  const other = await openPassInTwoWindows(app, page)

  let release = () => {}
  const isReleased = new Promise<void>((resolve) => (release = resolve))
  await context.route('**/charges', async (route) => {
    if (route.request().method() === 'POST') await isReleased
    await route.continue()
  })
  await page.getByRole('button', pay).click()
  await other.getByRole('button', pay).click()
  release()
  await page.waitForURL(/\/fare-passes\/[\da-f-]{36}$/)
  await expect(other.getByText('Your earlier attempt did go through')).toBeVisible()
  const calls = (await app.requests()).map(({ method, path: asked }) => `${method} ${asked}`)
  expect(
    calls.filter((call) => /^POST .*\/(charges|farePassAllocations)$/.test(call)),
  ).toHaveLength(2)
})

test('who returns to a pass that was bought meanwhile is led to it, and can still buy a second one', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/fare-passes' })
  const button = page.getByRole('button', pay)
  const choose = async () => {
    await page.getByRole('button', { name: 'Purchase Pass' }).click()
    await page.getByRole('button', { name: /\$30/ }).click()
  }
  await choose()
  let release = () => {}
  const isReleased = new Promise<void>((resolve) => (release = resolve))
  await page.route('**/farePassAllocations', async (route) => {
    if (route.request().method() === 'POST') await isReleased
    await route.continue()
  })
  await button.click()
  await page.goBack()
  await expect(button).toBeHidden()
  release()
  await expect(page.getByText('Success')).toBeVisible()
  await page.goForward()
  await page.waitForURL(/\/fare-passes\/[\da-f-]{36}$/)
  const first = page.url()

  await page.getByRole('button', { name: 'Back' }).last().click()
  await choose()
  await button.click()
  await page.waitForURL(
    (url) => /\/fare-passes\/[\da-f-]{36}$/.test(url.href) && url.href !== first,
  )
})

test('a ticket can be shown to the driver without a connection', async ({ app, context, page }) => {
  await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/tickets' })
  const ticket = page.getByRole('button', { name: /Expires/ })
  await ticket.waitFor()
  await context.setOffline(true)
  await ticket.click()
  await expect(page.getByText('Show the Driver Your Ticket')).toBeVisible()
})

test('a ticket is shown once it is activated, also when its sheet was closed meanwhile', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/tickets' })
  const sheet = page.getByRole('dialog')
  await page.route('**/activate', async (route) => {
    await sheet.waitFor({ state: 'hidden' })
    await route.continue()
  })
  await page.getByRole('button', { name: 'Tap to activate' }).click()
  await sheet.getByRole('button', { name: 'Activate Ticket' }).click()
  await page.keyboard.press('Escape')
  await expect(page.getByText('Show the Driver Your Ticket')).toBeVisible()
})

test('a ticket moves as no picture of it does, but not for who wants less motion', async ({
  app,
  page,
}) => {
  for (const [reducedMotion, animations] of [
    ['no-preference', 1],
    ['reduce', 0],
  ] as const) {
    await page.emulateMedia({ reducedMotion })
    await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/tickets' })
    await page.getByRole('button', { name: /Expires/ }).click()
    const ticket = page.getByText('Show the Driver Your Ticket').locator('..')
    const moving = () => ticket.evaluate((node) => node.getAnimations({ subtree: true }).length)
    expect(await moving()).toBe(animations)
  }
})

test('a top-up leads to the wallet, also from its own address, and what is picked by keyboard is in view', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/wallet/add' })
  const largest = page.getByRole('button', { name: '$100' })
  await page.getByRole('button', { name: '$50' }).press('Tab')
  await expect(largest).toBeFocused()
  await expect(largest).toBeInViewport({ ratio: 1 })
  await largest.press('Enter')
  await page.getByRole('button', { name: 'Add $100.00' }).press('Enter')
  await page.waitForURL(/\/payments\/wallet$/)
  await expect(page.getByText('+$100.00')).toBeVisible()
})

test('who leaves a top-up while it runs sees it in the wallet’s activity', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/wallet' })
  await page.route('**/addBalance', async (route) => {
    await page.getByRole('heading', { name: 'Activity' }).waitFor()
    await route.continue()
  })
  await page.getByRole('button', { name: 'Add Balance' }).click()
  await page.getByRole('button', { name: '$20' }).click()
  await page.getByRole('button', { name: 'Add $20.00' }).click()
  await page.getByRole('button', { name: 'Back' }).last().click()
  await expect(page.getByText('Balance Top Up')).toBeVisible()
})

test('who activates a ticket by keyboard is led to it once the sheet has closed', async ({
  app,
  page,
}) => {
  await app.openSignedIn({ world: 'paid-beforehand', path: '/payments/tickets' })
  await page.getByRole('button', { name: /Tap to activate/ }).press('Enter')
  await page.getByRole('button', { name: 'Activate Ticket' }).press('Enter')
  await expect(page.getByRole('heading', { name: 'Show the Driver Your Ticket' })).toBeFocused()
})
