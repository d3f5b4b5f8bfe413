/*
 * Tests which version of the Stripe settings a value is recognised as, by connection type and by
 * the keys present.
 */
import {
  isStripeClientSafeV1,
  isStripeClientSafeV2,
  isStripeConfigurationBackendV1,
} from './paymentProvider'

/**
 * The null `mode` is deliberate: the check asks for the key, not for a usable value.
 */
const connected = {
  connectionType: 'connect',
  tavroPublishableApiKey: 'pk',
  tavroClientId: 'client',
  customerAccountId: 'account',
  mode: null,
}
/**
 * Drops the key itself, which turns a version 2 match into none.
 */
const { mode: _mode, ...withoutMode } = connected

test.each([
  [{ connectionType: 'manual', publishableApiKey: 'pk' }, 1],
  [{ connectionType: 'connect', publishableApiKey: 'pk' }, undefined],
  [connected, 2],
  [withoutMode, undefined],
  [undefined, undefined],
])('%j is version %s', (clientSafe, version) => {
  // Both predicates run on each row, so undefined means that neither may match.
  expect(isStripeClientSafeV1(clientSafe)).toBe(version === 1)
  expect(isStripeClientSafeV2(clientSafe)).toBe(version === 2)
})

test('the first version needs its secret key on the server', () => {
  const clientSafe = { connectionType: 'manual', publishableApiKey: 'pk' }
  expect(isStripeConfigurationBackendV1({ clientSafe })).toBe(false)
  expect(isStripeConfigurationBackendV1({ clientSafe, clientUnsafe: { secretApiKey: 'sk' } })).toBe(
    true,
  )
})
