import type { TicketConfiguration } from '@quillon/api-client/records/ticket'

import { drawCourse, listShorter, purchases, troubles, type Press } from './courses'
import { watchMoney, type Told } from './watchMoney'
import type { Agency } from '../../../sandbox/core/World'
import { changeRules, rulesOf } from '../../../sandbox/rides/dispatchRules'
import { outcomeOf } from '../outcomeOf'
import { startPlatform } from '../startPlatform'

/** Nobody looks at a screen here, and the router takes long to load. */
jest.mock('@/app-core/routing/navigation', () => ({}))

/** What the app sends is checked elsewhere. */
const platform = startPlatform({ onExchange: undefined })

type App = typeof import('./runningApp')
/** Starts of the app on one device: each has a memory of its own. */
const starts = Array.from({ length: 4 }, () => {
  let app!: App
  jest.isolateModules(() => (app = jest.requireActual('./runningApp')))
  return app
})

const wait = (seconds: number) => new Promise((resolve) => setTimeout(resolve, seconds * 1000))

let worldCount = 0
function startWorld(): Agency {
  // Ids that the app has met in another course would mislead it.
  platform.start('many-ways-to-pay', { seed: `world ${(worldCount += 1)}` })
  const agency = platform.getWorld().agencies[0]!
  for (const { id, ...vehicle } of agency.vehicles.all) {
    for (const copy of ['a', 'b', 'c']) agency.vehicles.add({ ...vehicle, id: `${id}${copy}` })
  }
  for (const method of agency.paymentMethods.all) {
    if (method.brand === 'wallet') agency.paymentMethods.change(method, { balance: 15_000 })
  }
  return agency
}

/** Until the next press: then the rider reads of what is sold again. */
function changeOffers(agency: Agency, change: Press['offer']) {
  const [pass] = agency.farePasses.all
  const [type] = agency.paymentMethodTypes.where({ configType: 'ticket' })
  agency.farePasses.change(pass!, { status: change === 'was withdrawn' ? 'archived' : 'launched' })
  if (change !== 'costs more') return
  agency.farePasses.change(pass!, { cost: pass!.cost + 100 })
  const { costMatrix, ...config } = type!.config as TicketConfiguration
  const raise = (_key: string, value: unknown) => (typeof value === 'number' ? value + 10 : value)
  const raised = JSON.parse(JSON.stringify(costMatrix), raise)
  agency.paymentMethodTypes.change(type!, { config: { ...config, costMatrix: raised } })
}

/** Whether the rider must read of it again before anything is paid. */
const isOutdated = ({ purchase, offer }: Press) =>
  offer && (purchase === 'pass' || (purchase === 'tickets' && offer === 'costs more'))

function raisePrices(agency: Agency, when: 'now' | 'at the next purchase') {
  const [[service], [pass]] = [agency.services.all, agency.farePasses.all]
  if (when === 'now') {
    changeRules(agency, service!.id, { fare: rulesOf(agency, service!.id).fare + 50 })
    agency.farePasses.change(pass!, { cost: pass!.cost + 100 })
  } else {
    changeRules(agency, service!.id, { fareRise: 50 })
    agency.farePassRise = 100
  }
}

async function spoil({ purchase, charging, buying = [], isSentTwice }: Press) {
  const once = { method: 'POST', times: 1 } as const
  if (charging) await platform.spoil({ ...troubles[charging], ...once, path: '/v1/charges' })
  for (const trouble of buying) {
    await platform.spoil({ ...troubles[trouble], ...once, path: purchases[purchase].path })
  }
  if (isSentTwice) await platform.spoil({ kind: 'twice', ...once, path: purchases[purchase].path })
}

/** Takes a rider through the presses until something is wrong, and says what. */
async function take(course: readonly Press[]): Promise<string | undefined> {
  jest.useFakeTimers({
    now: new Date('2026-09-22T15:00:00Z'),
    doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'],
  })
  const agency = startWorld()
  const money = watchMoney(agency)
  const later = [...starts]
  let app = later.shift()!
  let screen = 0
  const ends: Promise<unknown>[] = []
  await outcomeOf(app.open(platform, []))

  async function startAgain() {
    const kept = app.close()
    app = later.shift() ?? app
    screen += 1
    await outcomeOf(app.open(platform, kept))
  }

  async function carryOut(press: Press): Promise<Told> {
    const { purchase, payer, before, closedAfterSeconds } = press
    await outcomeOf(wait(press.secondsBefore))
    if (before === 'prices went up') raisePrices(agency, 'now')
    if (before === 'the screen was left') screen += 1
    if (before === 'the app was closed' || !app.isSignedIn()) await startAgain()
    changeOffers(agency, undefined)
    const buy = await app.showScreen(purchase, screen)
    const method = agency.paymentMethods.all.find(({ brand }) => brand === payer)
    if (press.isDearer) raisePrices(agency, 'at the next purchase')
    changeOffers(agency, press.offer)
    await spoil(press)
    app.goToBank(press.atBank, press.bankLateSeconds)

    const end = buy(method ?? null, money.order(purchase))
    ends.push(end)
    const isClosing = closedAfterSeconds && later.length
    const closing = isClosing ? wait(closedAfterSeconds) : new Promise<never>(() => {})
    const told = (await outcomeOf(Promise.race([end, closing]))) as Told | undefined
    await platform.mend()
    if (!told) {
      await startAgain()
      return { outcome: 'nothing' }
    }
    // The screen leads on then.
    if (told.outcome === 'success' || told.count) screen += 1
    return told
  }

  let complaint: string | undefined
  for (const press of course) {
    platform.requests.length = 0
    const told = await carryOut(press)
    complaint = money.judge(press.purchase, told)
    if (isOutdated(press) && platform.requests.some((request) => /^POST .*\/v1\//.test(request))) {
      complaint ??= 'an offer that has changed was paid for'
    }
    if (complaint) break
  }
  app.close()
  await outcomeOf(Promise.all(ends))
  return complaint
}

/** The fewest presses and mishaps that still show something wrong. */
async function shorten(course: readonly Press[]): Promise<readonly Press[]> {
  for (const shorter of listShorter(course)) if (await take(shorter)) return shorten(shorter)
  return course
}

afterEach(() => jest.useRealTimers())

const numbers = Array.from({ length: 150 }, (_, index) => index)

test.each(numbers)(
  'nobody pays twice, or for nothing without a word: course %i',
  async (number) => {
    const course = drawCourse(number)
    if (!(await take(course))) return
    const shortest = await shorten(course)
    const steps = shortest.map((press) => JSON.stringify(press))
    throw new Error([await take(shortest), ...steps].join('\n'))
  },
)
