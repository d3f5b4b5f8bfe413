import type { Charge } from '@quillon/api-client/records/charge'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import type { Purchase } from './courses'
import type { Agency } from '../../../sandbox/core/World'

/** What a rider was told after a press. */
export type Told = {
  /** "earlier": not this purchase was made, but the one before. "nothing": nobody knows, or nobody was told. */
  outcome: 'success' | 'earlier' | 'failure' | 'nothing'
  /** So many of several were bought before one failed. */
  count?: number
  text?: string
}

/** A ride and a journey are two ways to the same trip. */
const goodsOf = (purchase: Purchase) => (purchase === 'journey' ? 'ride' : purchase)

/** What the rider has bought of a kind. */
const counts: Record<ReturnType<typeof goodsOf>, (agency: Agency) => number> = {
  ride({ requests, journeys }) {
    const legs = journeys.all.flatMap((journey) => journey.legs)
    const rides = legs.filter(({ mode }) => mode === 'onDemand')
    return requests.all.length - rides.length + journeys.all.length
  },
  pass: ({ farePassAllocations }) => farePassAllocations.all.length,
  tickets: ({ tickets }) => tickets.all.length,
  topUp: ({ walletTransactions }) =>
    [...walletTransactions.values()].flat().filter(({ type }) => type === 'topUp').length,
}

const hasBoughtNothing = (charge: Charge) =>
  !(charge.requestId ?? charge.farePassAllocationId ?? charge.walletId ?? charge.ticketId)

const isLike = (one: Charge, other: Charge) =>
  one.amount === other.amount && one.paymentMethodId === other.paymentMethodId

/** Whether the rider reads what these have taken. */
function isNamed(charges: readonly Charge[], text: string) {
  const sum = charges.reduce((total, { amount }) => total + amount, 0)
  return sum > 0 && text.includes(`charged ${CurrencyHelper.format(sum, 'cad')}`)
}

/** Compares what a rider is told with what the platform holds. */
export function watchMoney(agency: Agency) {
  const wanted = { ride: 0, pass: 0, tickets: 0, topUp: 0 }
  const known = { ...wanted }
  const read = new Set<Charge>()
  /** Those that were there when the rider last knew what had come of a press. */
  let earlier: readonly Charge[] = []
  /** As many as have been charged for at once since then. */
  let rides = 1

  function judgeGoods(purchase: Purchase, { outcome, count = 0 }: Told) {
    const goods = goodsOf(purchase)
    const held = counts[goods](agency)
    if (held > wanted[goods]) return `of ${wanted[goods]} wanted there are ${held}`
    if (outcome === 'success') known[goods] = wanted[goods]
    else if (outcome === 'earlier') known[goods] = held
    else known[goods] += count
    const isRight = outcome === 'nothing' ? held >= known[goods] : held === known[goods]
    return isRight ? undefined : `the rider knows of ${known[goods]}, and there are ${held}`
  }

  function judgeCharges(purchase: Purchase, { outcome, text = '' }: Told) {
    rides = Math.max(rides, purchase === 'journey' ? 2 : 1)
    // They may still buy what is in doubt.
    if (outcome === 'nothing') return undefined
    const charges = agency.charges.all.filter(
      ({ id, status }) => (agency.consents.get(id)?.status ?? status) === 'succeeded',
    )
    const idle = charges.filter(hasBoughtNothing)
    const fresh = charges.filter((charge) => !earlier.includes(charge))
    const unread = idle.filter((charge) => !read.has(charge))
    const groups = [unread, idle.filter((charge) => fresh.includes(charge)), idle]
    for (const group of [...groups, ...unread.map((charge) => [charge])]) {
      if (isNamed(group, text)) group.forEach((charge) => read.add(charge))
    }
    const isRepeated = fresh.some((one) => {
      const others = idle.filter((other) => other !== one && isLike(one, other))
      return others.length >= (idle.includes(one) ? rides : 1)
    })
    const isForgotten = unread.some((charge) => earlier.includes(charge) && !read.has(charge))
    const hasPaid = outcome === 'success' || fresh.length > 0
    earlier = charges
    rides = 1
    if (isRepeated) return 'the same was charged again, though the first charge has bought nothing'
    return hasPaid && isForgotten
      ? 'an earlier charge has bought nothing, without a word'
      : undefined
  }

  return {
    /** How many the rider buys now: what isn't known to be there yet, or else something new. */
    order(purchase: Purchase): number {
      const goods = goodsOf(purchase)
      if (wanted[goods] === known[goods]) wanted[goods] += goods === 'tickets' ? 2 : 1
      return wanted[goods] - known[goods]
    },

    /** What is wrong after a press, if anything. */
    judge: (purchase: Purchase, told: Told): string | undefined =>
      judgeGoods(purchase, told) ?? judgeCharges(purchase, told),
  }
}
