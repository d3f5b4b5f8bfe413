/*
 * Pays with the card that asks for consent and follows the charge through the processor's delay.
 * Whatever the rider answers, the charge stays at `requiresAction` and buys no pass until the
 * sandbox's clock has moved on by 5 seconds; then a yes sells the pass and a no fails.
 */
import { testCards } from './testCards'
import { buildTestClient } from '../../testClient'

const { ask, getWorld, signIn } = buildTestClient()

test.each([
  [true, 'succeeded', 201],
  [false, 'failed', 400],
])(
  'of a consent (%s) the platform hears only when the processor tells it',
  async (consents, status, sold) => {
    await ask('POST /sandbox/worlds/many-ways-to-pay')
    const [agency] = getWorld().agencies
    signIn()
    const { id: userId } = agency!.riders.all[0]!
    const [pass] = agency!.farePasses.all
    const [card] = agency!.paymentMethods.where({ last4Digits: testCards.asksForConsent })
    const price = { amount: pass!.cost, currency: pass!.currency, paymentMethodId: card!.id }
    // Comes before the consent, because the time at which the platform hears of an answer is fixed
    // when the rider gives it.
    await ask('POST /sandbox/card-processor', { lateSeconds: 5 })

    const { id: chargeId, externalData } = (await ask('POST /v1/charges', price)).body
    await ask('POST /sandbox/card-processor/payments', {
      key: 'sandbox',
      secret: externalData.client_secret,
      consents,
    })
    const buy = async () => {
      const order = { farePassId: pass!.id, userId, createdInterface: 'riderInterface', chargeId }
      return (await ask('POST /v1/farePassAllocations', order)).status
    }
    const read = async () => (await ask('GET /v1/charges')).body.data[0].status

    expect([await read(), await buy()]).toEqual(['requiresAction', 400])
    await ask('POST /sandbox/clock', { advanceSeconds: 5 })
    expect([await read(), await buy()]).toEqual([status, sold])
  },
)
