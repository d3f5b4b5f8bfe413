import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { TAVRO_PRIVACY_POLICY, TAVRO_TERMS_OF_USE } from '@/app-screens/terms/rules/defaultTerms'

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
  // Anybody can write an address: it decides neither who a listed service is nor what riders agree to.
  const own = linked.find(({ id }) => id === found.id)
  const defaultTerms = {
    termsOfUseUrl: TAVRO_TERMS_OF_USE,
    privacyPolicyUrl: TAVRO_PRIVACY_POLICY,
  }
  return own ?? { ...found, ...defaultTerms }
}
