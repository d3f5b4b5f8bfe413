import type { StoredRecord } from './storedRecord'
import type { AnnouncementIcon, AnnouncementStatus } from '../vocabulary/announcement'

export type Announcement = StoredRecord & {
  /** YYYY-MM-DD, like the end. */
  startDate: string | null
  endDate: string | null
  timeRules: unknown[]
  geofences: unknown[]
  status: AnnouncementStatus
  title: string
  details: string
  openUrl: string
  /** Of the title bar; empty for the default. */
  color: string
  icon: AnnouncementIcon
  priority: number
  /** Shown until the rider confirms having read it. */
  isAcknowledgementRequired: boolean
  imageUrl?: string
}
