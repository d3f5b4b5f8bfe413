/**
 * The card processor's test cards, told from one another by their last digits: what happens to a charge
 * depends on the card.
 */
export const testCards = {
  usual: '4242',
  /** Its issuer wants the rider's consent to every charge. */
  asksForConsent: '3155',
  declined: '0002',
} as const
