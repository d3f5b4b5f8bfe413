/*
 * Gathers the clients for notifications, alerts, email and SMS. Plain record access comes from
 * listed method names, while route strings describe calls that need a path or an answer of their
 * own.
 */
import { defineOperations, defineResource } from '../defineResource'

export class NotificationSettingResource extends defineResource([
  'get',
  'list',
  'patch',
  'post',
  'del',
]) {}

export class NotificationRestrictionsResource extends defineResource([], {
  get: 'GET notificationRestrictions',
  put: 'PUT notificationRestrictions',
}) {}

export class NotificationProviderConfigurationResource extends defineResource([], {
  list: 'GET notificationProviderConfigurations',
}) {}

/**
 * The id fills the placeholder: getCounts('a1') requests notificationAnalytics/count/a1.
 */
export class NotificationAnalyticsResource extends defineResource(['get', 'list'], {
  getCounts: 'GET notificationAnalytics/count/{id}',
}) {}

/**
 * send answers the whole HTTP response, so callers read its data themselves.
 */
export class BulkNotificationResource extends defineResource(['get', 'list', 'patch', 'post'], {
  send: 'POST bulkNotifications/send -> answer',
}) {}

export class QuickReplyResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class AlertResource extends defineResource(['post']) {}

/**
 * sendEmail resolves to undefined, yet a failed request still rejects, so await it.
 */
export class EmailResource extends defineOperations({ sendEmail: 'POST emails -> nothing' }) {}

export class SmsResource extends defineOperations({ sendSms: 'POST sms -> nothing' }) {}

export class SmsDeliveryErrorResource extends defineResource(['del'], {
  get: 'GET smsDeliveryError',
}) {}
