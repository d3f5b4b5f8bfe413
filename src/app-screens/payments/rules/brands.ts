import type { PaymentMethodBrand } from '@quillon/domain-logic/payment'

import { st } from '@/locales'

type Brand = {
  name: string
  /** Whose mark a picture of the card bears. */
  cardIcon?: CardIcon
}

export type CardIcon =
  | 'visa'
  | 'master-card'
  | 'american-express'
  | 'discover'
  | 'jcb'
  | 'diners-club'
  | 'sepa'
  | 'nimoca'

export const brands: Readonly<Record<PaymentMethodBrand, Brand>> = {
  visa: { name: 'Visa', cardIcon: 'visa' },
  mastercard: { name: 'Mastercard', cardIcon: 'master-card' },
  amex: { name: 'Amex', cardIcon: 'american-express' },
  discover: { name: 'Discover', cardIcon: 'discover' },
  jcb: { name: 'JCB', cardIcon: 'jcb' },
  diners: { name: 'Diners Club', cardIcon: 'diners-club' },
  unionpay: { name: 'UnionPay' },
  sepa: { name: 'SEPA', cardIcon: 'sepa' },
  nimoca: {
    get name() {
      return st.screens.addPaymentMethod.nimoca()
    },
    cardIcon: 'nimoca',
  },
  gopass: { name: 'GoPass' },
  wallet: { name: 'Wallet' },
  unknown: { name: 'Unknown' },
}

/** Undefined for a brand that the platform has learnt since. */
export const findBrand = (brand: string): Brand | undefined => brands[brand as PaymentMethodBrand]
