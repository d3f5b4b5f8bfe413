import { makeAutoObservable, observableRef, observableStruct } from 'mobx'

import type { Announcement } from '@quillon/api-client/records/announcement'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { repeatReading } from '@/app-core/clients/repeatReading'
import { isNumber, isText, listOf, orNull } from '@/app-core/persistence/savedValues'
import type { PersistedStore } from '@/app-core/persistence/types'
import type { DevicePosition } from '@/device/location/types'

/**
 * The organisation's notices for where the rider is. What has been read and accepted stays on the
 * device, whoever is signed in.
 */
export class AnnouncementStoreClass implements PersistedStore {
  readonly name = 'AnnouncementStore'
  readonly keptFields = {
    acknowledgedAnnouncements: listOf(isText),
    lastReadAnnouncementTs: orNull(isNumber),
  }

  /** In the platform's order. */
  announcements: readonly Announcement[] = []
  /** Ids of those that the rider has accepted. */
  acknowledgedAnnouncements: readonly string[] = []
  /** What changed later than this is unread. */
  lastReadAnnouncementTs: number | null = null

  readonly getAnnouncements = repeatReading(
    'the announcements',
    async (position: DevicePosition | null) => {
      const { latitude = null, longitude = null } = position?.coords ?? {}
      const query = { latitude, longitude }
      const announcements = await ApiClientBuilder.build().announcements.listActive(query)
      if (!Array.isArray(announcements)) throw new Error('The announcements are no list')
      return announcements
    },
    (announcements: readonly Announcement[]) => this.setAnnouncements(announcements),
  )

  constructor() {
    makeAutoObservable(this, {
      name: false,
      keptFields: false,
      // They are asked for every few minutes, and mostly say the same.
      announcements: observableStruct,
      acknowledgedAnnouncements: observableRef,
      getAnnouncements: false,
    })
  }

  hasUnreadAnnouncements(): boolean {
    return this.announcements.some(
      ({ updatedAt }) => updatedAt > (this.lastReadAnnouncementTs ?? 0),
    )
  }

  isAcknowledged(id: string): boolean {
    return this.acknowledgedAnnouncements.includes(id)
  }

  /** All that are listed count as read from now on. */
  updateLastReadAnnouncementTs() {
    if (this.announcements.length === 0) return
    this.lastReadAnnouncementTs = Math.max(...this.announcements.map(({ updatedAt }) => updatedAt))
  }

  acknowledge(id: string) {
    this.acknowledgedAnnouncements = [...this.acknowledgedAnnouncements, id]
    const announcement = this.announcements.find((each) => each.id === id)
    if (announcement) this.lastReadAnnouncementTs = announcement.updatedAt
  }

  clear() {
    this.announcements = []
  }

  private setAnnouncements(announcements: readonly Announcement[]) {
    this.announcements = announcements
  }
}

export const AnnouncementStore = new AnnouncementStoreClass()
