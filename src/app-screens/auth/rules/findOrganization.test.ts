import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { findOrganization } from './findOrganization'

const organization = (id: string, featureFlags?: string[]) =>
  ({ id, featureFlags }) as LinkedOrganization
const [a, b, c] = [organization('a', ['promos']), organization('b', []), organization('c')]
const nothing = { named: null, previous: null, linked: [a, b], currentId: undefined }

test.each([
  ['what the address names, with its flags from the list', { named: organization('a', []) }, a],
  ['an organisation that the edition does not list', { named: c }, c],
  ['whom an earlier step was for', { previous: b, currentId: 'a' }, b],
  ['the only one', { linked: [b], currentId: 'a' }, b],
  ['the session’s own', { currentId: 'a' }, a],
  ['nobody, when several could be meant', {}, undefined],
  ['nobody, before the list is there', { linked: undefined, currentId: 'a' }, undefined],
])('a sign-in is for %s', (_case, known, found) => {
  expect(findOrganization({ ...nothing, ...known })).toEqual(found)
})
