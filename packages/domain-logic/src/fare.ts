import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The kind of a redemption, which is what lowers a fare: a pass or a promotion. */
export const DiscountType = defineEnum(['timeBased', 'calendarBased', 'storedValue', 'promo'])
export type DiscountType = EnumValue<typeof DiscountType>

/** Amounts count the currency's minor unit. */
export type FareStub<Currency extends string = string> = {
  cost: number
  discount: number
  total: number
  currency: Currency
}

export type FareRedemptionStub<Currency extends string = string> = {
  type: DiscountType
  amount?: number | null
  currency: Currency
}

type Priced<Field extends keyof FareStub> = { fare: Pick<FareStub, Field> }

export const FareSemantics = {
  requiresPayment: ({ fare }: Priced<'total'>) => fare.total > 0,
  isFreeBeforeDiscounts: ({ fare }: Priced<'cost'>) => fare.cost === 0,
  hasDiscount: ({ fare }: Priced<'discount'>) => fare.discount > 0,

  usesFarePass: ({ type }: { type: string }) =>
    type === DiscountType.TimeBased || type === DiscountType.StoredValue,
  usesPromo: ({ type }: { type: string }) => type === DiscountType.Promo,

  /** Redemptions worth more than the cost give a negative total. */
  buildFareTarget<Redemption extends FareRedemptionStub, Currency extends string>(
    cost: number,
    redemptions: readonly Redemption[],
    currency: Currency,
  ) {
    const discount = redemptions.reduce((sum, { amount }) => sum + (amount ?? 0), 0)
    return {
      fare: { cost, discount, total: cost - discount, currency },
      fareRedemptions: redemptions.map((redemption) => ({ ...redemption, currency })),
    }
  },
}
