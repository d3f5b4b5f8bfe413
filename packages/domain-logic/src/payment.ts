import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The brand of a saved payment method: cards, direct debit, transit accounts and the wallet. */
export const PaymentMethodBrand = defineEnum(
  [
    'unknown',
    'visa',
    'amex',
    'mastercard',
    'discover',
    'jcb',
    'diners',
    'unionpay',
    'sepa',
    'nimoca',
    'gopass',
    'wallet',
  ],
  { MasterCard: 'mastercard', GoPass: 'gopass' },
)
export type PaymentMethodBrand = EnumValue<typeof PaymentMethodBrand>

/** The brands that the card processor reports. */
export const StripeCardBrand = defineEnum(
  ['visa', 'amex', 'mastercard', 'discover', 'jcb', 'diners', 'unionpay', 'unknown'],
  { MasterCard: 'mastercard' },
)
export type StripeCardBrand = EnumValue<typeof StripeCardBrand>

/** Whatever isn't one of these pays through the card processor, which takes new brands on by itself. */
const ACCOUNT_BRANDS: ReadonlySet<string> = new Set([
  PaymentMethodBrand.Nimoca,
  PaymentMethodBrand.GoPass,
  PaymentMethodBrand.Wallet,
])

export const PaymentMethodUtils = {
  isTippingSupported: (brand: string) => !ACCOUNT_BRANDS.has(brand),
}
