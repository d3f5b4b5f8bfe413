import type { Announcement } from '@quillon/api-client/records/announcement'

import type { Agency, World } from '../../core/World'

/** Tells the organisation's riders something. */
export const addAnnouncement = (
  world: World,
  agency: Agency,
  given: Partial<Announcement> & { title: string },
): Announcement =>
  agency.announcements.add({
    ...world.stamp(),
    startDate: null,
    endDate: null,
    timeRules: [],
    geofences: [],
    status: 'enabled',
    details: '',
    openUrl: '',
    color: '#1F5FA8',
    icon: 'bullhorn',
    priority: 1,
    isAcknowledgementRequired: false,
    ...given,
  })
