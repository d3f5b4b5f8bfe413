import { riderTypeToString } from '@/app-screens/plan-trip/rules/partyNames'
import { translate } from '@/locales'

import { describeCounts } from './describeCounts'

jest.mock('@/device/locale', () => ({ getDeviceLanguageCode: () => 'ru' }))

const party = [
  { type: 'adult' as const, count: 2 },
  { type: 'child' as const, count: 1 },
]

test("a number stands where the rider's language bears it", async () => {
  await translate.load('ru')
  expect(describeCounts(party, riderTypeToString)).toBe('Взрослые: 2, Ребёнок: 1')
})
