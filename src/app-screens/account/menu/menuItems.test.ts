import { Linking } from 'react-native'

import type { CustomLinkOutput } from '@quillon/api-client/client/customLinks'

import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { buildSectionTwoItems } from './menuItems'

signIn(startPlatform())

test('a link of an unknown kind has no entry, and changes the name of no other one', () => {
  const links = ['phoneNumber', 'fax', 'webUrl'].map(
    (type) => ({ type, name: type, value: '1' }) as CustomLinkOutput,
  )
  expect(buildSectionTwoItems(links).map(({ id }) => id)).toEqual([
    'Announcements',
    'RiderGuide',
    'FAQ',
    'CustomLink_0',
    'CustomLink_2',
    'Legal',
  ])
})

test('a link to a number dials it as every other place does', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const link = { type: 'phoneNumber', name: 'Call', value: '1-800-RIDE-NOW' } as CustomLinkOutput
  await buildSectionTwoItems([link])
    .find(({ title }) => title === 'Call')!
    .onPress()
  expect(open).toHaveBeenCalledWith('tel:18007433669')
})
