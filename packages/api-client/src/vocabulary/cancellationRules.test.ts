import { CancellationRulesDataSchema } from './cancellationRules'

const late = (lateCancellation: object) => ({
  infractionCriteria: { riderFault: { cancellationReasons: ['noShow'], lateCancellation } },
})
const escalation = (threshold: object, ...actions: object[]) => ({
  escalationRules: [{ threshold, actions }],
})
const notify = { type: 'sendRiderNotification', method: 'sms' }
const once = { type: 'count', operator: 'gte', count: 1 }
const parse = (part: object) =>
  CancellationRulesDataSchema.safeParse({
    infractionCriteria: {},
    countingWindow: { type: 'calendarMonth' },
    escalationRules: [],
    ...part,
  })

test.each([
  [true, {}],
  [true, late({ enabled: true, windowHours: 1.5 })],
  [false, late({ enabled: true, windowHours: 0.75 })],
  [false, late({ enabled: true, windowHours: 0 })],
  [true, late({ enabled: false, windowHours: 0.75 })],
  [false, { countingWindow: { type: 'rolling' } }],
  [true, escalation({ type: 'percentage', operator: 'gt', percentage: 100 }, notify)],
  [false, escalation({ type: 'percentage', operator: 'gt', percentage: 101 }, notify)],
  [false, escalation({ ...once, count: 1.5 }, notify)],
  [false, escalation(once)],
  [false, escalation(once, { ...notify, messageTemplate: '  ' })],
  [false, escalation(once, { type: 'sendLetter', templateId: '7' })],
  [false, escalation(once, { type: 'suspendRider', durationDays: 0, delayDays: 0 })],
])('accepted is %s for %j', (isAccepted, part) => {
  expect(parse(part).success).toBe(isAccepted)
})

test('a rule comes out trimmed and keeps counting unless it says otherwise', () => {
  const { data } = parse(escalation(once, { ...notify, messageTemplate: ' Please cancel early ' }))
  expect(data?.escalationRules).toMatchObject([
    { actions: [{ messageTemplate: 'Please cancel early' }], resetInfractions: false },
  ])
})
