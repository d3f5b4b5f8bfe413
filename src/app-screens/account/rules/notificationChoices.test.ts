import { getDeliveryChoices } from './notificationChoices'

const phoneNumber = '+15145550123'
const email = 'robin@example.org'
const flags = ['smsRiderNotifications', 'voiceNotifications']

test.each([
  [{ phoneNumber, email }, [], ['email', 'push']],
  [{ phoneNumber, email: '' }, flags, ['sms', 'phoneCall', 'push']],
  [{ phoneNumber: null, email: null }, flags, ['push']],
])('%j with %j can be reached by %j', (rider, featureFlags, choices) => {
  expect(getDeliveryChoices(rider, { featureFlags })).toEqual(choices)
})
