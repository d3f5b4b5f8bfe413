import type { RiderAppSettings } from '@quillon/api-client/records/riderAppSettings'

import type { SettingsEntry } from './SettingsItem'

/** Organisations hide the entries that they have no use for. */
export function withoutHidden(
  entries: readonly SettingsEntry[],
  settings: RiderAppSettings | undefined,
): SettingsEntry[] {
  const hidden: readonly string[] = settings?.accountListBlacklist ?? []
  return entries.filter(({ id }) => !hidden.includes(id))
}
