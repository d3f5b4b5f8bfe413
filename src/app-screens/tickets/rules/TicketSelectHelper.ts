import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { TicketPurchaseOptionsUtils, type TicketsOnSale } from './TicketPurchaseOptionsUtils'

/** What a rider is about to buy; the map says how many tickets of each rider option. */
export type TicketSelection = {
  ticketOptionKey?: string
  expiryOptionKey?: string
  riderOptionMap?: ReadonlyMap<string, number>
}
type CompleteSelection = Required<TicketSelection>

const sumOf = (numbers: Iterable<number>) => [...numbers].reduce((sum, each) => sum + each, 0)

export const TicketSelectHelper = {
  isComplete: (selection: TicketSelection): selection is CompleteSelection =>
    Boolean(selection.ticketOptionKey && selection.expiryOptionKey) &&
    sumOf(selection.riderOptionMap?.values() ?? []) > 0,

  /** In minor units. */
  getTotalCost: (
    config: TicketsOnSale,
    { ticketOptionKey, expiryOptionKey, riderOptionMap }: CompleteSelection,
  ): number =>
    sumOf(
      [...riderOptionMap].map(([riderOptionKey, count]) => {
        const keys = { ticketOptionKey, expiryOptionKey, riderOptionKey }
        return (TicketPurchaseOptionsUtils.getTicketPrice(config, keys) ?? 0) * count
      }),
    ),

  getTotals(config: TicketsOnSale, selection: TicketSelection): { count: number; cost: string } {
    if (!TicketSelectHelper.isComplete(selection)) return { count: 0, cost: '' }
    const total = TicketSelectHelper.getTotalCost(config, selection)
    return {
      count: sumOf(selection.riderOptionMap.values()),
      cost: CurrencyHelper.format(total, AuthenticatorHelper.getOrganization().currency),
    }
  },

  /** The counts of the riders who can have the chosen ticket. */
  cleanRiderOptions: (
    config: TicketsOnSale,
    { riderOptionMap, ...keys }: TicketSelection,
  ): Map<string, number> =>
    new Map(
      TicketPurchaseOptionsUtils.getRiderOptions(config, keys).flatMap(({ key }) =>
        key === undefined ? [] : [[key, riderOptionMap?.get(key) ?? 0]],
      ),
    ),
}
