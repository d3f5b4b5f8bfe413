import Fuse from 'fuse.js/basic'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

/** Finds organisations by name, best match first, also when it is misspelt. */
export function buildOrganizationSearch(organizations: readonly LinkedOrganization[]) {
  const index = new Fuse(organizations, {
    keys: ['name'],
    threshold: 0.2,
    // A word counts wherever it stands in a long name.
    ignoreLocation: true,
  })
  return (query: string) => (query ? index.search(query).map(({ item }) => item) : organizations)
}
