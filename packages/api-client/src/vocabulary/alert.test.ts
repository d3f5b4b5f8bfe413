import {
  AlertType,
  alertTypeToLabel,
  alertTypeToPermission,
  alertTypeToSpecificProduct,
} from './alert'

test.each([
  [AlertType.LateDuties, 'Late Duty', 'RECEIVE_LATE_DUTIES_ALERT', 'morvane'],
  [AlertType.DeadlineBreached, 'Deadline Breached', 'RECEIVE_DEADLINE_BREACHED_ALERT', 'orvia'],
  [AlertType.UserMentioned, 'User Mentioned', 'POST_OWN_ALERT_SUBSCRIPTION', null],
  [AlertType.WorkflowAdminNotification, 'Vans due', 'POST_OWN_ALERT_SUBSCRIPTION', null],
  ['newerThanThisBuild' as AlertType, undefined, 'POST_OWN_ALERT_SUBSCRIPTION', null],
])('%s has its label, permission and product', (alertType, label, permission, product) => {
  expect(alertTypeToLabel(alertType, 'Vans due')).toBe(label)
  expect(alertTypeToPermission(alertType)).toBe(permission)
  expect(alertTypeToSpecificProduct(alertType)).toBe(product)
})

test('a workflow without a label of its own has a general one', () => {
  expect(alertTypeToLabel(AlertType.WorkflowAdminNotification, '')).toBe(
    'Custom Workflow Notification',
  )
})
