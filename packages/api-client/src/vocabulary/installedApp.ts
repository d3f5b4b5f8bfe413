/*
 * Installation states and webhook types of installed apps, with explicit member names where
 * needed.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const AppInstallationStatus = defineEnum(['installed', 'updatePermissions'], {
  updatePermissions: 'updatePermissions',
})
export type AppInstallationStatus = EnumValue<typeof AppInstallationStatus>

/**
 * The value contains a colon, so the map supplies a name usable with dot access.
 */
export const AppWebhookType = defineEnum(['appInstallation:deleted'], {
  AppInstallationDeleted: 'appInstallation:deleted',
})
export type AppWebhookType = EnumValue<typeof AppWebhookType>
