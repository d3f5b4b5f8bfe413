/*
 * Turns crossings of the street graph into named points, for places where streets of two different
 * names meet.
 */
import type { Metres } from './plane'
import { crossings } from './streets'

type Corner = { name: string; point: Metres }

/** Where two streets of the town meet. */
export const corners: readonly Corner[] = [...crossings].flatMap(([crossing, edges]) => {
  // The set counts a through street once, leaving `second` undefined where no other name joins it.
  const [first, second] = new Set(edges.map(({ street }) => street.name))
  const [edge] = edges
  if (!first || !second || !edge || edges.some(({ block }) => block === null)) return []
  const point = edge.from === crossing ? edge.line[0]! : edge.line.at(-1)!
  return { name: `${first} and ${second}`, point }
})
