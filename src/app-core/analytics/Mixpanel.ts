import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { platformKind } from '@/device/platform-kind'

import { ClientIdStore } from './ClientIdStore'
import type { EventName } from './EventName'
import { MixpanelAnalyticsClient } from './MixpanelAnalyticsClient'
import type { Properties } from './superProperties'
import { Constants } from '../configuration/Constants'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

let client: MixpanelAnalyticsClient | undefined

function getClient() {
  const { ANALYTICS_ENDPOINT: endpoint, ANALYTICS_TOKEN: token } = Constants
  if (!endpoint || !token) return undefined
  return (client ??= new MixpanelAnalyticsClient({
    endpoint,
    token,
    getClientId: ClientIdStore.getId,
  }))
}

const isStaff = (email?: string | null) =>
  Boolean(Constants.STAFF_EMAIL_DOMAIN && email?.includes(`@${Constants.STAFF_EMAIL_DOMAIN}`))

export const Mixpanel = {
  /** Nothing is told of riders whose organisation hasn't switched analytics on. */
  track(name: EventName, properties: Properties) {
    const { organization, rider, userId } = AuthenticatorHelper
    if (!organization) return
    if (!AuthenticatorHelper.hasFeatureFlag(FeatureFlag.EnableRiderAppMixpanelAnalytics)) return
    getClient()?.track(name, {
      ...properties,
      tavroUserId: userId,
      userId,
      organizationId: organization.id,
      organizationName: organization.name,
      testOrganization: String(Boolean(organization.isTestOnly)),
      tavroEmployee: String(isStaff(rider?.email)),
      appVersion: Constants.APP_VERSION,
      operatingSystem: platformKind,
    })
  },
}
