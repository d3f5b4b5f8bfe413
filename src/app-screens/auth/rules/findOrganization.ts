import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

type Known = {
  /** What the address names. */
  named: LinkedOrganization | null
  /** Whom an earlier step of this sign-in was for. */
  previous: LinkedOrganization | null
  linked: readonly LinkedOrganization[] | undefined
  currentId: string | undefined
}

/** The organisation that a sign-in is for. */
export function findOrganization({ named, previous, linked = [], currentId }: Known) {
  const only = linked.length === 1 ? linked[0] : undefined
  const found = named ?? previous ?? only ?? linked.find(({ id }) => id === currentId)
  if (!found) return undefined
  // A list doesn't survive in an address, so the flags come from the edition's record.
  const featureFlags = linked.find(({ id }) => id === found.id)?.featureFlags
  return featureFlags ? { ...found, featureFlags } : found
}
