import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { buildOrganizationSearch } from './buildOrganizationSearch'

const names = [
  'Riverton Transit',
  'Alder Hills Connect',
  'Upper Valley and Lakes Regional On-Demand Metro',
]
const search = buildOrganizationSearch(names.map((name) => ({ name }) as LinkedOrganization))

test.each([
  ['Rivertn', [names[0]]],
  ['metro', [names[2]]],
  ['xyzzy', []],
  ['', names],
])('"%s" finds %j', (query, found) => {
  expect(search(query).map(({ name }) => name)).toEqual(found)
})
