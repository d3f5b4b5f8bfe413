import { LocationStore } from '@/app-core/location/LocationStore'

import { AnnouncementStore } from './AnnouncementStore'

/** Asks for the notices that hold where the rider is, and tells whether the platform has answered. */
export async function refreshAnnouncements(): Promise<boolean> {
  const position = await LocationStore.getCurrentLocationWithPermission()
  return AnnouncementStore.getAnnouncements(position)
}
