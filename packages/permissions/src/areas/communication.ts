/*
 * Permissions are bundled here into named sets for messaging, AI chat and voice, alerts and phone
 * numbers. Each area follows one pattern: a const object gives readable member names to string
 * identifiers, a type of the same name is derived from those strings, and a call to grouping maps
 * each string to its permissions. The tables are keyed by the string values, not the member names,
 * so a changed string has to change in both places. Everything is built once, when the module
 * loads, and the AI chat set needs the portal's base list to exist by then.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'
import { portalBasePermissions } from './portalBasePermissions'

/**
 * The as const keeps 'ai_chat' as a literal type; without it the value would widen to string and
 * the derived type would no longer name the single set.
 */
export const AiPermissionSet = { Chat: 'ai_chat' } as const
export type AiPermissionSet = EnumValue<typeof AiPermissionSet>
/**
 * Spreading the portal base list puts its permissions beside the five chat ones, so a permission
 * added to that list also lands in ai_chat. The chat permissions themselves are all of the OWN
 * kind.
 */
export const aiPermissionSetGrouping = grouping<AiPermissionSet>('Ai', {
  ai_chat: [
    ...portalBasePermissions,
    P.GET_OWN_AI_CHAT_CONVERSATION,
    P.WRITE_OWN_AI_CHAT_CONVERSATION,
    P.GET_OWN_AI_CHAT_MESSAGE,
    P.WRITE_OWN_AI_CHAT_MESSAGE,
    P.WRITE_OWN_AI_CHAT_MESSAGE_FEEDBACK,
  ],
})

export const AiAgentPermissionSet = { View: 'ai_agent_view', Write: 'ai_agent_write' } as const
export type AiAgentPermissionSet = EnumValue<typeof AiAgentPermissionSet>
/**
 * The write list doesn't repeat the read permission. A role meant to both see and change agents
 * takes it from ai_agent_view.
 */
export const aiAgentPermissionSetGrouping = grouping<AiAgentPermissionSet>('AiAgent', {
  ai_agent_view: [P.GET_ANY_AI_AGENT],
  ai_agent_write: [P.WRITE_ANY_AI_AGENT],
})

export const AiVoiceExclusionPermissionSet = {
  View: 'ai_voice_exclusion_view',
  Write: 'ai_voice_exclusion_write',
} as const
export type AiVoiceExclusionPermissionSet = EnumValue<typeof AiVoiceExclusionPermissionSet>
export const aiVoiceExclusionPermissionSetGrouping = grouping<AiVoiceExclusionPermissionSet>(
  'AiVoiceExclusion',
  {
    ai_voice_exclusion_view: [P.GET_ANY_AI_VOICE_EXCLUSION],
    ai_voice_exclusion_write: [P.WRITE_ANY_AI_VOICE_EXCLUSION],
  },
)

export const AnnouncementPermissionSet = {
  View: 'announcement_view',
  Write: 'announcement_write',
} as const
export type AnnouncementPermissionSet = EnumValue<typeof AnnouncementPermissionSet>
/**
 * Viewing pairs the ANY read with LIST_ACTIVE_ANNOUNCEMENT, a separate permission that has to be
 * listed for itself.
 */
export const announcementPermissionSetGrouping = grouping<AnnouncementPermissionSet>(
  'Announcement',
  {
    announcement_view: [P.GET_ANY_ANNOUNCEMENT, P.LIST_ACTIVE_ANNOUNCEMENT],
    announcement_write: [P.WRITE_ANY_ANNOUNCEMENT],
  },
)

export const BulkMessagePermissionSet = {
  View: 'bulk_message_view',
  Write: 'bulk_message_write',
} as const
export type BulkMessagePermissionSet = EnumValue<typeof BulkMessagePermissionSet>
/**
 * The sets say bulk_message while the permissions say BULK_NOTIFICATION, so a search for one name
 * misses the other. Analytics come with viewing and have no set of their own.
 */
export const bulkMessagePermissionSetGrouping = grouping<BulkMessagePermissionSet>('BulkMessage', {
  bulk_message_view: [P.GET_ANY_BULK_NOTIFICATION, P.GET_ANY_BULK_NOTIFICATION_ANALYTICS],
  bulk_message_write: [P.WRITE_ANY_BULK_NOTIFICATION],
})

export const DispatchConversationPermissionSet = {
  View: 'dispatch_conversation_view',
  Write: 'dispatch_conversation_write',
} as const
export type DispatchConversationPermissionSet = EnumValue<typeof DispatchConversationPermissionSet>
/**
 * Conversations and messages have separate permissions, and each set lists both, which keeps
 * access to a thread and to its contents together.
 */
export const dispatchConversationPermissionSetGrouping =
  grouping<DispatchConversationPermissionSet>('DispatchConversation', {
    dispatch_conversation_view: [P.GET_ANY_DISPATCH_CONVERSATION, P.GET_ANY_DISPATCH_MESSAGE],
    dispatch_conversation_write: [P.WRITE_ANY_DISPATCH_CONVERSATION, P.WRITE_ANY_DISPATCH_MESSAGE],
  })

export const IvrPermissionSet = {
  ViewMetrics: 'ivr_view_metrics',
  WriteAiVoiceConversation: 'ivr_write_ai_voice_conversation',
} as const
export type IvrPermissionSet = EnumValue<typeof IvrPermissionSet>
/**
 * Reading AI voice conversations is part of ivr_view_metrics, although the set's name mentions
 * metrics alone. Only the write side has a set named after those conversations.
 */
export const ivrPermissionSetGrouping = grouping<IvrPermissionSet>('Ivr', {
  ivr_view_metrics: [P.GET_ANY_IVR_CALL_METRICS, P.GET_ANY_AI_VOICE_CONVERSATION],
  ivr_write_ai_voice_conversation: [P.WRITE_ANY_AI_VOICE_CONVERSATION],
})

export const KnowledgeEntryPermissionSet = {
  View: 'knowledge_entry_view',
  Write: 'knowledge_entry_write',
} as const
export type KnowledgeEntryPermissionSet = EnumValue<typeof KnowledgeEntryPermissionSet>
export const knowledgeEntryPermissionSetGrouping = grouping<KnowledgeEntryPermissionSet>(
  'KnowledgeEntry',
  {
    knowledge_entry_view: [P.GET_ANY_KNOWLEDGE_ENTRY],
    knowledge_entry_write: [P.WRITE_ANY_KNOWLEDGE_ENTRY],
  },
)

export const NotificationSettingPermissionSet = {
  View: 'notification_setting_view',
  Write: 'notification_setting_write',
} as const
export type NotificationSettingPermissionSet = EnumValue<typeof NotificationSettingPermissionSet>
/**
 * The view set also carries the POST permission for testing a setting, so it isn't purely read
 * access. Deleting goes with writing and can't be given separately through these sets.
 */
export const notificationSettingPermissionSetGrouping = grouping<NotificationSettingPermissionSet>(
  'NotificationSetting',
  {
    notification_setting_view: [
      P.GET_ANY_NOTIFICATION_SETTING,
      P.POST_ANY_NOTIFICATION_SETTING_TEST,
    ],
    notification_setting_write: [
      P.WRITE_ANY_NOTIFICATION_SETTING,
      P.DELETE_ANY_NOTIFICATION_SETTING,
    ],
  },
)

export const OperationalAlertsPermissionSet = { Subscribe: 'operational_alerts_subscribe' } as const
export type OperationalAlertsPermissionSet = EnumValue<typeof OperationalAlertsPermissionSet>
/**
 * One set holds the five permissions for handling one's own alerts and subscriptions plus a
 * RECEIVE permission for each listed kind of alert. Through this grouping the kinds come all
 * together, so a new RECEIVE entry reaches everyone who has the set.
 */
export const operationalAlertsPermissionSetGrouping = grouping<OperationalAlertsPermissionSet>(
  'OperationalAlerts',
  {
    operational_alerts_subscribe: [
      P.LIST_OWN_ALERT,
      P.PATCH_OWN_ALERT,
      P.LIST_OWN_ALERT_SUBSCRIPTION,
      P.POST_OWN_ALERT_SUBSCRIPTION,
      P.DELETE_OWN_ALERT_SUBSCRIPTION,
      P.RECEIVE_LATE_DUTIES_ALERT,
      P.RECEIVE_LATE_DUTY_START_ALERT,
      P.RECEIVE_NO_SCHEDULED_DUTIES_ALERT,
      P.RECEIVE_NEED_VEHICLE_LOCATION_UPDATE_ALERT,
      P.RECEIVE_NEGATIVE_REVIEW_POSTED_ALERT,
      P.RECEIVE_POSITIVE_COMMENT_REVIEW_POSTED_ALERT,
      P.RECEIVE_NO_SHOW_CANCELLATION_ALERT,
      P.RECEIVE_SYSTEM_AT_CAPACITY_ALERT,
      P.RECEIVE_IDLE_VEHICLE_ALERT,
      P.RECEIVE_STRANDED_REQUESTS_ALERT,
      P.RECEIVE_SIMULTANEOUS_DRIVER_LOGIN_ALERT,
      P.RECEIVE_RECURRING_TRIP_FAILURE_ALERT,
      P.RECEIVE_CASE_ASSIGNMENT_ALERT,
      P.RECEIVE_DEADLINE_BREACHED_ALERT,
      P.RECEIVE_NO_DRIVERS_AVAILABLE_ALERT,
      P.RECEIVE_TRIPS_IN_RESTRICTED_AREA_ALERT,
      P.RECEIVE_USER_MENTIONED_ALERT,
    ],
  },
)

export const OutboundAiCallConfigurationPermissionSet = {
  View: 'outbound_ai_call_configuration_view',
  Write: 'outbound_ai_call_configuration_write',
} as const
export type OutboundAiCallConfigurationPermissionSet = EnumValue<
  typeof OutboundAiCallConfigurationPermissionSet
>
export const outboundAiCallConfigurationPermissionSetGrouping =
  grouping<OutboundAiCallConfigurationPermissionSet>('OutboundAiCallConfiguration', {
    outbound_ai_call_configuration_view: [P.GET_ANY_OUTBOUND_AI_CALL_CONFIGURATION],
    outbound_ai_call_configuration_write: [P.WRITE_ANY_OUTBOUND_AI_CALL_CONFIGURATION],
  })

/**
 * The strings start with communication_, unlike the const's name, and Purchase maps to
 * 'communication_create'. Look up the string, not the member name, when tracing a set.
 */
export const PhoneNumberPermissionSet = {
  View: 'communication_view',
  Configure: 'communication_configure',
  Purchase: 'communication_create',
  Delete: 'communication_delete',
} as const
export type PhoneNumberPermissionSet = EnumValue<typeof PhoneNumberPermissionSet>
/**
 * Buying a number is listed as unassignable in the options, yet it keeps its table entry and so
 * still resolves to PURCHASE_ANY_PHONE_NUMBER. The option refers to the set by its string, which
 * must match the table key.
 */
export const phoneNumberPermissionSetGrouping = grouping<PhoneNumberPermissionSet>(
  'PhoneNumber',
  {
    communication_view: [P.GET_ANY_PHONE_NUMBER, P.GET_ANY_TWILIO_CONNECTION],
    communication_configure: [P.UPDATE_ANY_PHONE_NUMBER],
    communication_create: [P.PURCHASE_ANY_PHONE_NUMBER],
    communication_delete: [P.DELETE_ANY_PHONE_NUMBER],
  },
  { unassignable: ['communication_create'] },
)

export const QuickReplyPermissionSet = {
  View: 'quick_reply_view',
  Write: 'quick_reply_write',
} as const
export type QuickReplyPermissionSet = EnumValue<typeof QuickReplyPermissionSet>
/**
 * The driver set lists GET_ANY_QUICK_REPLY directly, so changes to quick_reply_view don't carry
 * over to drivers.
 */
export const quickReplyPermissionSetGrouping = grouping<QuickReplyPermissionSet>('QuickReply', {
  quick_reply_view: [P.GET_ANY_QUICK_REPLY],
  quick_reply_write: [P.WRITE_ANY_QUICK_REPLY],
})
