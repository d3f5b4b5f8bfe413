import type {
  TicketConfiguration,
  TicketExpiryOption,
  TicketOption,
  TicketRiderOption,
} from '@quillon/api-client/records/ticket'

/** What an organisation has set up; any part of it may be missing. */
export type TicketsOnSale = Partial<TicketConfiguration>

type Keys = { ticketOptionKey: string; expiryOptionKey: string; riderOptionKey: string }
type Cell = Keys & { cost: number }

/** Whole minor units, as nothing else can be charged. */
const isPrice = (cost: unknown): cost is number => Number.isInteger(cost) && (cost as number) > 0

/** What is on sale, for which riders and at what price. */
export const TicketPurchaseOptionsUtils = {
  /** Null where there is no such ticket. */
  getTicketPrice(
    { costMatrix = {} }: TicketsOnSale,
    { ticketOptionKey, expiryOptionKey, riderOptionKey }: Keys,
  ): number | null {
    const cost: unknown = costMatrix[ticketOptionKey]?.[expiryOptionKey]?.[riderOptionKey]
    return isPrice(cost) || cost === 0 ? cost : null
  },

  getOptionFromKey: <Option extends TicketOption>(
    key: string | undefined,
    options: readonly Option[] = [],
  ): Option | undefined => options.find((option) => option.key === key),

  convertCostTableToList: (costMatrix: TicketConfiguration['costMatrix'] = {}): Cell[] =>
    Object.entries(costMatrix).flatMap(([ticketOptionKey, byExpiry]) =>
      Object.entries(byExpiry ?? {}).flatMap(([expiryOptionKey, byRider]) =>
        Object.entries(byRider ?? {}).map(([riderOptionKey, cost]) => ({
          ticketOptionKey,
          expiryOptionKey,
          riderOptionKey,
          cost,
        })),
      ),
    ),

  /** The options of one family that are on sale together with what is chosen already. */
  getOptions<Family extends 'ticketOptions' | 'expiryOptions' | 'riderOptions'>(
    config: TicketsOnSale,
    chosen: Partial<Keys>,
    keyName: keyof Keys,
    family: Family,
  ): TicketConfiguration[Family] {
    const wanted = Object.entries(chosen).filter(([, key]) => key)
    const keys = TicketPurchaseOptionsUtils.convertCostTableToList(config.costMatrix)
      .filter(
        (cell) =>
          isPrice(cell.cost) && wanted.every(([name, key]) => cell[name as keyof Keys] === key),
      )
      .map((cell) => cell[keyName])
    const options: readonly TicketOption[] = config[family] ?? []
    return options.filter(
      ({ key }) => key !== undefined && keys.includes(key),
    ) as TicketConfiguration[Family]
  },

  getTicketOptions: (config: TicketsOnSale, chosen: Partial<Keys> = {}): TicketOption[] =>
    TicketPurchaseOptionsUtils.getOptions(config, chosen, 'ticketOptionKey', 'ticketOptions'),
  getExpiryOptions: (config: TicketsOnSale, chosen: Partial<Keys> = {}): TicketExpiryOption[] =>
    TicketPurchaseOptionsUtils.getOptions(config, chosen, 'expiryOptionKey', 'expiryOptions'),
  getRiderOptions: (config: TicketsOnSale, chosen: Partial<Keys> = {}): TicketRiderOption[] =>
    TicketPurchaseOptionsUtils.getOptions(config, chosen, 'riderOptionKey', 'riderOptions'),
}
