import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from '@/app-screens/terms/rules/defaultTerms'

import { findOrganization } from './findOrganization'

const organization = (id: string, featureFlags?: string[]) =>
  ({ id, featureFlags }) as LinkedOrganization
const [a, b, c] = [organization('a', ['promos']), organization('b', []), organization('c')]
const forged = { name: 'Forged', termsOfUseUrl: 'https://evil.example' }
const defaultTerms = {
  termsOfUseUrl: TAVRO_TERMS_OF_USE,
  privacyPolicyUrl: TAVRO_PRIVACY_POLICY,
}
const nothing = { named: null, previous: null, linked: [a, b], currentId: undefined }

test.each([
  ['whom the address names, as the list knows it', { named: { ...b, ...forged } }, b],
  [
    'an organisation that the edition does not list',
    { named: { ...c, ...forged } },
    { ...c, name: 'Forged', ...defaultTerms },
  ],
  ['whom an earlier step was for', { previous: b, currentId: 'a' }, b],
  ['the only one', { linked: [b], currentId: 'a' }, b],
  ['the session’s own', { currentId: 'a' }, a],
  ['nobody, when several could be meant', {}, undefined],
  ['nobody, before the list is there', { linked: undefined, currentId: 'a' }, undefined],
])('a sign-in is for %s', (_case, known, found) => {
  expect(findOrganization({ ...nothing, ...known })).toEqual(found)
})
