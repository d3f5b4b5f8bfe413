import { createGenerator } from '@quillon/random/generator'

import type { Fault } from '../../../sandbox/core/faults'

/** What takes a rider's money, by which call, and what can pay for it. */
export const purchases = {
  ride: { path: '/v1/requests', payers: ['visa', 'mastercard', 'wallet', 'cash'] },
  journey: { path: '/v1/journeys', payers: ['visa', 'mastercard', 'wallet', 'cash'] },
  pass: { path: '/v1/farePassAllocations', payers: ['visa', 'mastercard', 'wallet'] },
  tickets: { path: '/v1/ticketInstances', payers: ['visa', 'mastercard', 'wallet'] },
  topUp: { path: '/v1/paymentMethods/wallet/addBalance', payers: ['visa', 'mastercard'] },
} satisfies Record<string, { path: string; payers: string[] }>
export type Purchase = keyof typeof purchases

/** What can become of a call. */
export const troubles = {
  lost: { kind: 'lost' },
  'lost with the line': { kind: 'lost', outage: 12 },
  'never answered': { kind: 'hang' },
  'answered after 10 s': { kind: 'late', seconds: 10 },
  'answered after 33 s': { kind: 'late', seconds: 33 },
  'refused for its card': { kind: 'error', status: 400, name: 'PaymentMethodError' },
  'refused otherwise': { kind: 'error', status: 400 },
  'refused with the login': { kind: 'error', status: 401 },
  'in conflict': { kind: 'error', status: 409 },
  'one too many': { kind: 'error', status: 429 },
  'failed by the server': { kind: 'error', status: 503 },
} satisfies Record<string, Fault>
type Trouble = keyof typeof troubles

const events = ['prices went up', 'the screen was left', 'the app was closed'] as const

const changes = ['costs more', 'was withdrawn'] as const

/** What a rider does on the page on which their bank asks for consent. */
const answers = ['consents', 'refuses', 'consents in the bank’s app and closes the page'] as const
export type Answer = (typeof answers)[number]

/** A press on a button that takes money, and what happens around it. */
export type Press = {
  purchase: Purchase
  payer: string
  secondsBefore: number
  before?: (typeof events)[number]
  /** Prices go up while the rider presses: the platform refuses the old one. */
  isDearer?: boolean
  /** What has become of the passes and tickets on sale since the rider has read of them. */
  offer?: (typeof changes)[number]
  /** The call for a charge. */
  charging?: Trouble
  /** The first calls for the purchase itself. */
  buying?: readonly Trouble[]
  /** The phone sends that call anew by itself. Where no charge pays, nobody can tell that from two wishes. */
  isSentTwice?: boolean
  closedAfterSeconds?: number
  atBank: Answer
  /** So much later the platform hears of it. */
  bankLateSeconds: number
}

/** The same number always gives the same course. */
export function drawCourse(seed: number): Press[] {
  const draw = createGenerator(`course ${seed}`)
  const one = <Item>(items: readonly Item[]) => items[Math.floor(draw() * items.length)]!
  const often = () => draw() < 0.6
  const rarely = () => draw() < 0.2
  const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[]
  // Most of what goes wrong on a street is the line.
  const trouble = () =>
    often() ? one(['lost', 'lost with the line'] as const) : one(keysOf(troubles))

  let purchase = one(keysOf(purchases))
  let payer = one(purchases[purchase].payers)
  return Array.from({ length: 4 }, (): Press => {
    if (rarely()) purchase = one(keysOf(purchases))
    const { payers } = purchases[purchase]
    if (rarely() || !payers.includes(payer)) payer = one(payers)
    const isChargedBefore =
      ['ride', 'journey', 'pass'].includes(purchase) && ['visa', 'mastercard'].includes(payer)
    // Of several tickets the first ones are there then, and the rider sees them where tickets are bought.
    const closedAfterSeconds = purchase !== 'tickets' && rarely() ? one([1, 5, 20]) : undefined
    const atBank = rarely() ? one(answers) : 'consents'
    const isPageClosed = atBank.endsWith('closes the page')
    return {
      purchase,
      payer,
      secondsBefore: one([1, 25, 90]),
      before: rarely() ? one(events) : undefined,
      isDearer: rarely() || undefined,
      offer: rarely() ? one(changes) : undefined,
      charging: rarely() ? trouble() : undefined,
      buying: often() ? [trouble(), trouble()].slice(0, one([1, 1, 2])) : undefined,
      isSentTwice: (isChargedBefore && rarely()) || undefined,
      closedAfterSeconds,
      atBank,
      // Nobody waits for long for the consent of who has closed the bank's page, or the app.
      bankLateSeconds: one([0, 1, 5, 15, 60].slice(0, isPageClosed ? 2 : closedAfterSeconds && 4)),
    }
  })
}

/** All courses with a press or a mishap less. */
export const listShorter = (course: readonly Press[]): Press[][] =>
  course.flatMap((press, index) => [
    course.toSpliced(index, 1),
    ...(
      [
        'before',
        'isDearer',
        'offer',
        'charging',
        'buying',
        'isSentTwice',
        'closedAfterSeconds',
      ] as const
    )
      .filter((mishap) => press[mishap])
      .map((mishap) => course.with(index, { ...press, [mishap]: undefined })),
  ])
