import { render, screen } from '@testing-library/react-native'

import type { PromoAllocation } from '@quillon/api-client/records/promo'

import { PromoCard } from './PromoCard'

test('a promotion that nobody has described is known by its code', () => {
  const promo = { promoCode: 'SORRY', promoDescription: ' ', expiryTs: 1_800_000_000 }
  render(<PromoCard promo={promo as PromoAllocation} />)
  expect(screen.getByText('SORRY')).toBeVisible()
})
