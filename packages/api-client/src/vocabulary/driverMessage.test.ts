/*
 * Checks how a driver's ask to cancel for a no-show is read from message attributes, and how the
 * message schema treats an incomplete ask.
 */
import {
  getDriverAskRequestIdForNoShow,
  getDriverAskStatusForNoShow,
  messageAttributesSchema,
  tarnelAuthor,
} from './driverMessage'

const ask = { type: 'cancellationAsk', cancellationReason: 'noShow', requestId: 'r1' }

// Each row holds the attributes, the expected status and the expected request id. A reversed ask
// has no status for review but still gives its request id.
test.each([
  [ask, 'needsReview', 'r1'],
  [{ ...ask, status: 'approved' }, 'approved', 'r1'],
  [{ ...ask, status: 'reversed' }, null, 'r1'],
  [{ ...ask, cancellationReason: 'lateDriver' }, null, null],
  [{ ...ask, type: 'cancellationResponse' }, null, null],
  [null, null, null],
])('no-show ask in %j', (attributes, status, requestId) => {
  expect(getDriverAskStatusForNoShow(attributes)).toBe(status)
  expect(getDriverAskRequestIdForNoShow(attributes)).toBe(requestId)
})

test('an incomplete ask still passes as a plain message, with everything it holds', () => {
  const message = { ...ask, cancellationReason: undefined, authorType: 'driver', note: 'Locked' }
  expect(messageAttributesSchema.parse({ ...message, author: tarnelAuthor })).toMatchObject({
    type: 'cancellationAsk',
    note: 'Locked',
  })
  // Without an author the message fails even the plain shape.
  expect(messageAttributesSchema.safeParse(message).success).toBe(false)
})
