import { DiscountType } from '@quillon/domain-logic/fare'

import { st } from '@/locales'

/** "calendarBased" reads "Calendar Based". */
const toCapitalCase = (value: string) =>
  value
    .replace(/(\p{Ll}|\d)(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\d]+/u)
    .filter(Boolean)
    .map((word) => word[0]!.toUpperCase() + word.slice(1).toLowerCase())
    .join(' ')

export const DiscountNameRenderer = {
  /** The platform may know kinds of discount that have no name here. */
  getDiscountName(type: string): string {
    const { promo, timeBasedPass, storedValuePass, discount } = st.screens.discountDetails
    if (type === DiscountType.Promo) return promo()
    if (type === DiscountType.TimeBased) return timeBasedPass()
    if (type === DiscountType.StoredValue) return storedValuePass()
    return `${discount()} • ${toCapitalCase(type)}`
  },
}
