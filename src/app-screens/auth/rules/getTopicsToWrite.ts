import { RiderNotificationPreference } from '@quillon/api-client/vocabulary/notification'

const allTopics = [RiderNotificationPreference.Administrative, RiderNotificationPreference.Trip]

/** The rider's new topics after a yes or no to notifications; nothing when they say so already. */
export function getTopicsToWrite(
  topics: readonly RiderNotificationPreference[] | undefined,
  areAllowed: boolean,
): RiderNotificationPreference[] | undefined {
  const hasAll = topics && allTopics.every((topic) => topics.includes(topic))
  if (hasAll === areAllowed) return undefined
  return areAllowed ? allTopics : []
}
