import { z } from 'zod'

import type { EnumValue } from '@quillon/schema/defineEnum'

import { Constants } from '../configuration/Constants'

const { LEGACY_LINK_BASE } = Constants

/** Told apart by their paths, whatever the edition's base is. */
const underBase = <const Path extends string>(path: Path) =>
  `${LEGACY_LINK_BASE}${path}` as `LEGACY_LINK_BASE${Path}`

/** The kinds of older links, each by the address that it begins with. */
export const LegacyDeepLinkType = {
  /** Opens the sign-in of an organisation. */
  Login: underBase('/login'),
  /** Starts planning a trip. */
  Estimate: underBase('/estimate'),
  /** Signs a rider in without a code. */
  Auth: underBase('/auth'),
} as const
export type LegacyDeepLinkType = EnumValue<typeof LegacyDeepLinkType>

const text = z.string()

/** What isn't a number counts as left out. */
const number = text
  .transform((value) =>
    value.trim() && Number.isFinite(Number(value)) ? Number(value) : undefined,
  )
  .optional()

const schemas = {
  [LegacyDeepLinkType.Login]: z.object({ id: text, name: text, apiHost: text }),
  [LegacyDeepLinkType.Estimate]: z.object({
    riderId: text.optional(),
    requestedPickupLatitude: number,
    requestedPickupLongitude: number,
    requestedDropoffLatitude: number,
    requestedDropoffLongitude: number,
    requestedPickupTs: number,
    requestedDropoffTs: number,
    numRiders: number,
    serviceId: text.optional(),
  }),
  [LegacyDeepLinkType.Auth]: z.object({ token: text, apiHost: text }),
}

export type LegacyLinkParams<Type extends LegacyDeepLinkType> = z.output<(typeof schemas)[Type]>

export type LegacyDeepLink = {
  [Type in LegacyDeepLinkType]: { type: Type; params: LegacyLinkParams<Type> }
}[LegacyDeepLinkType]

/** Another address may wrap a link in this parameter. */
export const LEGACY_DEEP_LINK_TAG = 'link='

/** Values that may stand beside the wrapped link and belong to it. */
const carriedOver = [
  'requestedPickupLatitude',
  'requestedPickupLongitude',
  'requestedDropoffLatitude',
  'requestedDropoffLongitude',
  'requestedPickupTs',
  'requestedDropoffTs',
  'numRiders',
  'serviceId',
  'apiHost',
  'name',
  'token',
  'id',
]

const isLegacyLink = (address: string) =>
  Boolean(LEGACY_LINK_BASE) &&
  Object.values(LegacyDeepLinkType).some((type) => address.startsWith(type))

/** The link that the query of another address wraps, with the values that stand beside it. */
export function processUrlParams(query: string): string | null {
  const outer = new URLSearchParams(query)
  const wrapped = outer.get('link')
  if (!wrapped) return null
  // Some senders encode the link twice.
  const link = isLegacyLink(wrapped) ? wrapped : decodeURIComponent(wrapped)
  const beside = carriedOver.flatMap((key) => {
    const value = outer.get(key)
    return value ? [`${key}=${encodeURIComponent(value)}`] : []
  })
  if (beside.length === 0) return link
  return `${link}${link.includes('?') ? '&' : '?'}${beside.join('&')}`
}

/** The older link in an incoming address, plain or wrapped. Fails on a malformed one. */
export function findLegacyLink(address: string): string | null {
  if (address.includes(LEGACY_DEEP_LINK_TAG)) {
    const start = address.includes('?')
      ? address.indexOf('?') + 1
      : address.indexOf(LEGACY_DEEP_LINK_TAG)
    const wrapped = processUrlParams(address.slice(start))
    if (wrapped) return wrapped
  }
  return isLegacyLink(address) ? address : null
}

/** Splits a link into its type and parameters, or gives null when it isn't a valid one. */
export function parseLegacyLink(link: string): LegacyDeepLink | null {
  const queryMark = link.indexOf('?')
  const type = link.slice(0, queryMark) as LegacyDeepLinkType
  if (queryMark < 0 || !isLegacyLink(link) || !(type in schemas)) return null
  const { success, data } = schemas[type].safeParse(
    Object.fromEntries(new URLSearchParams(link.slice(queryMark + 1))),
  )
  return success ? ({ type, params: data } as LegacyDeepLink) : null
}
