import { LocationStore } from '@/app-core/location/LocationStore'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { addAnnouncement } from '@/testing/worldRecords'

import { AnnouncementStoreClass } from './AnnouncementStore'
import { refreshAnnouncements } from './refreshAnnouncements'

const platform = startPlatform()

test('announcements are read and accepted on the device', async () => {
  const { agency } = signIn(platform)
  const announce = (id: string, updatedAt: number) =>
    addAnnouncement(platform.getWorld(), agency, { id, title: id, updatedAt })
  announce('old', 100)
  announce('new', 200)
  const store = new AnnouncementStoreClass()

  await store.getAnnouncements(null)
  await platform.spoil({ kind: 'empty' })
  await store.getAnnouncements(null)
  expect(store.announcements.map(({ id }) => id)).toEqual(['old', 'new'])
  expect(store.hasUnreadAnnouncements()).toBe(true)

  store.updateLastReadAnnouncementTs()
  expect(store.hasUnreadAnnouncements()).toBe(false)
  store.acknowledge('new')
  expect([store.isAcknowledged('new'), store.isAcknowledged('old')]).toEqual([true, false])
})

test('the notices come also to who can’t be found', async () => {
  signIn(platform)
  const find = jest.spyOn(LocationStore, 'getCurrentLocationWithPermission')
  find.mockRejectedValueOnce(new Error('no signal'))
  expect(await refreshAnnouncements()).toBe(true)
})
