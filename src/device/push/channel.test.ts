import * as Notifications from 'expo-notifications'
import { readFileSync } from 'fs'

import { pushService } from '.'

jest.unmock('@/device/push')
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: jest.fn(),
  deleteNotificationChannelAsync: jest.fn(),
}))

test('the channel that the app names is the one in which the library shows notifications', async () => {
  await pushService.nameNotifications('Notifications')
  const [channelId] = jest.mocked(Notifications.setNotificationChannelAsync).mock.lastCall!
  const folder = 'expo-notifications/android/src/main/java/expo/modules/notifications/notifications'
  const builder = require.resolve(`${folder}/presentation/builders/BaseNotificationBuilder.kt`)
  expect(readFileSync(builder, 'utf8')).toContain(`FALLBACK_CHANNEL_ID = "${channelId}"`)
})
