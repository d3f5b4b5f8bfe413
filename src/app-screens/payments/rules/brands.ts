import type { PaymentProviderType } from '@quillon/api-client/vocabulary/paymentProvider'
import type { PaymentMethodBrand } from '@quillon/domain-logic/payment'

import { st } from '@/locales'

/** How lists group saved methods. */
export type SavedKind = 'wallet' | 'card' | 'unknown'

type Brand = {
  name: string
  /** Whose mark a picture of the card bears. */
  cardIcon?: CardIcon
  /** Through whom it pays. */
  provider?: PaymentProviderType
  kind: SavedKind
  /** What a saved method of this brand opens. */
  page: 'CreditCardView' | 'SepaView' | 'NimocaView' | 'Wallet'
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

const card = { provider: 'stripe', kind: 'card', page: 'CreditCardView' } as const

/** All that the app knows of a brand. */
export const brands: Readonly<Record<PaymentMethodBrand, Brand>> = {
  visa: { ...card, name: 'Visa', cardIcon: 'visa' },
  mastercard: { ...card, name: 'Mastercard', cardIcon: 'master-card' },
  amex: { ...card, name: 'Amex', cardIcon: 'american-express' },
  discover: { ...card, name: 'Discover', cardIcon: 'discover' },
  jcb: { ...card, name: 'JCB', cardIcon: 'jcb' },
  diners: { ...card, name: 'Diners Club', cardIcon: 'diners-club' },
  unionpay: { ...card, name: 'UnionPay' },
  sepa: { ...card, name: 'SEPA', cardIcon: 'sepa', page: 'SepaView' },
  nimoca: {
    get name() {
      return st.screens.addPaymentMethod.nimoca()
    },
    cardIcon: 'nimoca',
    provider: 'nimoca',
    kind: 'card',
    page: 'NimocaView',
  },
  gopass: { ...card, name: 'GoPass', provider: 'gopass' },
  wallet: { name: 'Wallet', provider: 'wallet', kind: 'wallet', page: 'Wallet' },
  unknown: { ...card, name: 'Unknown', provider: undefined, kind: 'unknown' },
}

/** Undefined for a brand that the platform has learnt since. */
export const findBrand = (brand: string): Brand | undefined => brands[brand as PaymentMethodBrand]

/** The card processor takes new brands on by itself, so that one that isn't known here counts as its own. */
export const getBrandRules = (brand: string): Pick<Brand, 'provider' | 'kind' | 'page'> =>
  findBrand(brand) ?? card

export const getKindOfProvider = (provider: string): SavedKind | undefined =>
  Object.values(brands).find((brand) => brand.provider === provider)?.kind
