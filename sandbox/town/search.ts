import {
  addressAt,
  findHouse,
  findStreet,
  lineOf,
  region,
  streetNames,
  type Address,
} from './addresses'
import { places } from './places'
import { distance, type Metres } from './plane'

/** A place or an address that someone may have meant. */
export type Find = { placeId: string; label: string; subLabel: string; address: Address }

const words = (text: string) =>
  text
    .normalize('NFD')
    .toLowerCase()
    .replace(/\p{M}/gu, '')
    .split(/[^a-z0-9]+/)
    .filter(Boolean)

const idOf = (text: string) => words(text).join('-')

function addressFind(address: Address): Find {
  const label = lineOf(address)
  return { placeId: idOf(label), label, subLabel: region, address }
}

const placeFinds: Find[] = places.map(({ id, name, point }) => {
  const address = { ...addressAt(point)!, point }
  return { placeId: id, label: name, subLabel: `${lineOf(address)}, ${region}`, address }
})

/**
 * Everything in whose name or address each typed word begins a word: first what is so named, then
 * what only stands there, the nearest before others.
 */
export function search(text: string, near: Metres = [0, 0]): Find[] {
  const typed = words(text)
  const number = typed.find((word) => /^\d+$/.test(word))
  const addresses = streetNames.flatMap((street) => {
    const address = number ? findHouse(street, Number(number)) : findStreet(street)
    return address ? [addressFind(address)] : []
  })

  const isIn = (text: string) => {
    const own = words(text)
    return typed.every((word) => own.some((each) => each.startsWith(word)))
  }
  const rank = ({ label, address }: Find) =>
    (isIn(label) ? 0 : 100_000) + distance(address.point, near)
  return typed.length
    ? [...placeFinds, ...addresses]
        .filter(({ label, subLabel }) => isIn(`${label} ${subLabel}`))
        .toSorted((a, b) => rank(a) - rank(b))
    : []
}

export const findById = (placeId: string) =>
  search(placeId).find((each) => each.placeId === placeId)
