import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

/** What happens to a charge depends on the card, which its last digits tell, as at the real processor. */
export const testCards = {
  usual: '4242',
  /** Its issuer wants the rider's consent to every charge. */
  asksForConsent: '3155',
  declined: '0002',
  /** The platform hears of it some seconds after it was saved. */
  listedLate: '0341',
} as const

/** A card has run out when its last month is over. The processor then declines what it shall pay. */
export const hasRunOut = ({ expiryYear, expiryMonth }: PaymentMethod, ts: number) =>
  Boolean(expiryYear && expiryMonth) && Date.UTC(expiryYear!, expiryMonth!) / 1000 <= ts

type Saved = Pick<PaymentMethod, 'brand' | 'last4Digits'> & { about: string; listedAfter?: number }

/** What riders can save at the processor, by the kind of method. */
export const savedMethods: Record<'card' | 'sepaDebit', Saved[]> = {
  card: [
    { about: 'Visa 4242', brand: 'visa', last4Digits: testCards.usual },
    { about: 'Amex 1005', brand: 'amex', last4Digits: '1005' },
    {
      about: 'Mastercard 3155, which asks for consent',
      brand: 'mastercard',
      last4Digits: testCards.asksForConsent,
    },
    {
      about: 'Visa 0002, which is declined when it shall pay',
      brand: 'visa',
      last4Digits: testCards.declined,
    },
    {
      about: 'Visa 0341, which is listed 3 seconds late',
      brand: 'visa',
      last4Digits: testCards.listedLate,
      listedAfter: 3,
    },
  ],
  sepaDebit: [{ about: 'SEPA account 3000', brand: 'sepa', last4Digits: '3000' }],
}
