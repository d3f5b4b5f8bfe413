import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { redeemPromo } from './promos'

const platform = startPlatform({ world: 'many-ways-to-pay' })
const { agency, rider } = signIn(platform)
const path = '/v1/promoAllocations'

test('a code whose answer gets lost is redeemed all the same', async () => {
  hurry()
  const { code } = agency.promos.all[0]!
  agency.promoAllocations.all.forEach((held) => agency.promoAllocations.remove(held))
  await platform.spoil({ kind: 'lost', method: 'POST', path, times: 1 })
  expect(await outcomeOf(redeemPromo(code))).toMatchObject({ promoCode: code })
  expect(await outcomeOf(redeemPromo(code))).toMatchObject({
    message: 'You have already used this promo code',
  })
  expect(agency.promoAllocations.where({ userId: rider.id })).toHaveLength(1)
})
