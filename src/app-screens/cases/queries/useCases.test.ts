import type { Case } from '@quillon/orvia-client/records/cases'

import { listCases } from './useCases'

const types = [
  { id: 'fares', name: 'Fares', riderInterfaceName: ' Your fares ' },
  { id: 'lost', name: 'Lost item', riderInterfaceName: null },
]
const statuses = [{ id: 'new', label: 'New', riderInterfaceLabel: ' ', theme: 'red' }]

test('newest first, in words for riders, also without a type or a status', () => {
  const cases = [
    { id: 'a', createdAt: 2, caseTypeId: 'fares', statusId: 'new' },
    { id: 'b', createdAt: 1, caseTypeId: 'lost', statusId: 'gone' },
    { id: 'c', createdAt: 2, caseTypeId: 'gone', statusId: 'new' },
  ] as Case[]
  expect(
    listCases(cases, types, statuses).map(({ id, type, status }) => [id, type, status]),
  ).toEqual([
    ['c', undefined, { label: 'New', theme: 'red' }],
    ['a', 'Your fares', { label: 'New', theme: 'red' }],
    ['b', 'Lost item', undefined],
  ])
})
