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
