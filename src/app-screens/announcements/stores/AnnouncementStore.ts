import { makeAutoObservable, observableRef, observableStruct } from 'mobx'

import type { Announcement } from '@quillon/api-client/records/announcement'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { isNumber, isText, listOf, orNull } from '@/app-core/persistence/savedValues'
import type { PersistedStore } from '@/app-core/persistence/types'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { numberQuestions } from '@/app-core/session/numberQuestions'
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

  private readonly ask = numberQuestions()

  constructor() {
    makeAutoObservable<this, 'ask'>(this, {
      name: false,
      keptFields: false,
      // They are asked for every few minutes, and mostly say the same.
      announcements: observableStruct,
      acknowledgedAnnouncements: observableRef,
      ask: false,
    })
  }

  /** Never fails: tells whether the platform has answered. Otherwise the list stays as it was. */
  async getAnnouncements(position: DevicePosition | null): Promise<boolean> {
    if (!AuthenticatorHelper.userOrgToken) return false
    const isCurrent = this.ask()
    try {
      const { latitude = null, longitude = null } = position?.coords ?? {}
      const announcements = await ApiClientBuilder.build().announcements.listActive({
        latitude,
        longitude,
      })
      if (!Array.isArray(announcements)) return false
      if (isCurrent()) this.setAnnouncements(announcements)
      return true
    } catch (error) {
      Logger.error('Failed to get announcements', { error })
      return false
    }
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
