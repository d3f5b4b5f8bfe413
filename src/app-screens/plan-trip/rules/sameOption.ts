import type { JourneyOption } from '@quillon/api-client/records/journeyOption'

import { isWalk } from './optionLegKinds'
import type { TripOptionRecord } from './TripOptionRecord'

/** Of what is offered at several times, the one nearest to a time. */
export const findNearest = <Row>(rows: readonly Row[], getTs: (row: Row) => number, ts: number) =>
  [...rows].sort((a, b) => Math.abs(getTs(a) - ts) - Math.abs(getTs(b) - ts))[0]

/** The lines and services that carry the rider, in order; empty for a walk. */
const getVehicles = ({ legs }: JourneyOption) =>
  legs
    .filter((leg) => !isWalk(leg))
    .map((leg) => leg.estimate?.serviceId ?? leg.routeGtfsId ?? leg.routeShortName ?? leg.mode)
    .join()

/** Whether both go by the same service or by the same lines, at whatever time. */
export const isSameWay = (one: TripOptionRecord, other: TripOptionRecord): boolean =>
  one.journeyOption && other.journeyOption
    ? getVehicles(one.journeyOption) === getVehicles(other.journeyOption)
    : one.estimate?.serviceId === other.estimate?.serviceId

/** The chosen option among those of a later answer: of several journeys, the one nearest in time. */
export function findSameOption(
  options: readonly TripOptionRecord[],
  chosen: TripOptionRecord | null,
): TripOptionRecord | undefined {
  if (!chosen) return undefined
  const getStartTs = ({ journeyOption }: TripOptionRecord) => journeyOption?.scheduledStartTs ?? 0
  return (
    options.find(({ id }) => id === chosen.id) ??
    findNearest(
      options.filter((option) => isSameWay(option, chosen)),
      getStartTs,
      getStartTs(chosen),
    )
  )
}
