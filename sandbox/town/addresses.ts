import { along, beside, distance, nearestOnLine, type Metres } from './plane'
import { edges, type Edge } from './streets'

export type Address = { number?: number; street: string; point: Metres }

/*
 * Each block of a street has a hundred of its own: the third house on the left of the fourth block
 * is number 405. Houses keep away from the corners, where they would stand nearer to the other
 * street.
 */
const corner = 9
const lot = 14
const frontYard = 6

const lotsOf = ({ length }: Edge) => Math.floor((length - 2 * corner) / lot)

const inhabited = edges.filter(({ block }) => block !== null)

const townName = 'Ferrow'
export const region = `${townName}, QC`

/** "12 Maple Street" */
export const lineOf = ({ number, street }: Address) => [number, street].filter(Boolean).join(' ')
export const textOf = (address: Address) => `${lineOf(address)}, ${region}`

export function componentsOf({ number, street }: Address) {
  return {
    ...(number && { number: String(number) }),
    street,
    city: townName,
    state: 'Quebec',
    stateCode: 'QC',
    country: 'Canada',
    countryCode: 'CA',
    postal: 'J0P 1M0',
  }
}

/** The address at a point; none out in the country, far from any street. */
export function addressAt(point: Metres): Address | undefined {
  const [nearest] = edges
    .filter(({ line }) => distance(line[2]!, point) < 400)
    .map((edge) => ({ edge, ...nearestOnLine(edge.line, point) }))
    .toSorted((a, b) => a.distance - b.distance)
  if (!nearest || nearest.distance > 250) return undefined
  const { edge, metres, isLeft } = nearest
  const street = edge.street.name
  if (edge.block === null) return { street, point }
  const index = Math.min(Math.max(Math.floor((metres - corner) / lot), 0), lotsOf(edge) - 1)
  return { number: 100 * edge.block + 2 * index + (isLeft ? 1 : 2), street, point }
}

/** The house of that number, if the street has one. */
export function findHouse(street: string, number: number): Address | undefined {
  const index = Math.ceil((number % 100) / 2) - 1
  const edge = inhabited.find(
    (each) => each.street.name === street && each.block === Math.floor(number / 100),
  )
  if (!edge || index < 0 || index >= lotsOf(edge)) return undefined
  const side = number % 2 ? frontYard : -frontYard
  return {
    number,
    street,
    point: along(beside(edge.line, side), corner + (index + 0.5) * lot).point,
  }
}

/** The street itself, for those who name no number. */
export function findStreet(street: string): Address {
  const pieces = inhabited.filter(({ street: { name } }) => name === street)
  return { street, point: pieces[Math.floor(pieces.length / 2)]!.line[2]! }
}

export const streetNames = [...new Set(inhabited.map(({ street }) => street.name))]
