import type { ChargeNote } from './chargeNotes'
import { describeCharges } from './describeCharges'

test('money from before and after a change of the currency isn’t added up', () => {
  const notes = (['cad', 'eur', 'cad'] as const).map((currency) => ({
    price: { amount: 350, currency },
  }))
  const text = describeCharges(notes as ChargeNote[], 'chargeToRefund')
  expect(text).toMatch(/charged \$7\.00 \+ 3,50\s€\./)
})
