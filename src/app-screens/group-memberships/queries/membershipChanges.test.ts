import { hurry, outcomeOf } from '@/testing/outcomeOf'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { joinGroup, leaveGroup, saveMembership } from './membershipChanges'

const platform = startPlatform({ world: 'account-in-use' })
const { agency, rider } = signIn(platform)
const namesOfGroups = () =>
  agency.groupMemberships.where({ userId: rider.id }).map(({ group }) => group.name)

test('a group is joined and left, also when the answer gets lost', async () => {
  await platform.spoil({ kind: 'lost', method: 'POST', times: 1 })
  await joinGroup('lecture')
  expect(namesOfGroups()).toEqual(['Ferrow Seniors', 'College Students'])
  await expect(joinGroup('nonsense')).rejects.toThrow('Group was not found')

  await platform.spoil({ kind: 'lost', method: 'DELETE', times: 1 })
  await leaveGroup(agency.groups.where({ secretCode: 'golden' })[0]!.id)
  expect(namesOfGroups()).toEqual(['College Students'])
})

test('a group whose code had no effect is asked for again, also after another one', async () => {
  hurry()
  agency.groupMemberships.all.forEach((membership) => agency.groupMemberships.remove(membership))
  await platform.spoil({ kind: 'error', status: 503, method: 'POST', times: 1 })
  for (const code of ['golden', 'lecture', 'golden']) await outcomeOf(joinGroup(code))
  expect(namesOfGroups()).toEqual(['College Students', 'Ferrow Seniors'])
  jest.useRealTimers()
})

test('what is saved reaches the platform', async () => {
  const [membership] = agency.groupMemberships.all
  await saveMembership(membership!.id, { assistant: 'My sister' })
  expect(membership!.metadata).toEqual({ assistant: 'My sister' })
})
