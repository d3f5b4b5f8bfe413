/*
 * Decides whether single conditions hold for a trip, with one function per kind of condition. Each
 * takes the fields of its condition plus the facts it needs, from the trip's context or the list
 * of single riders, and answers yes or no without changing anything. The time, distance and zone
 * checks first bring their facts into a comparable form, as minutes, the configured unit or a pair
 * of zones.
 */
import { MILE } from '@quillon/geometry/units'

import type { ExpandedRider, FareCalculationSettings, FareContext } from './fareContext'
import { isIn, isWithin, withoutNoise } from './ranges'
import { V2RouteMatching } from './V2RouteMatching'
import type { ConditionDefinition } from '../../fareCondition'
import { DistanceUnit, type ConditionType } from '../../fareRule'

/**
 * Narrows the union of conditions to the one with the given type, so a function can take its
 * fields apart without checking the type again.
 */
export type Condition<Type extends ConditionType> = Extract<ConditionDefinition, { type: Type }>

/* A condition whose facts are missing doesn't hold. */

/** Local times of one form sort as texts in time order. */
export function evaluateTimeCondition(
  { after, before, days, hours }: Condition<'TIME'>,
  { pickupDateTime, pickupDay, pickupTime }: FareContext,
): boolean {
  if (after || before) {
    if (!pickupDateTime) return false
    // Both bounds are inclusive: only a time strictly before the start or after the end fails.
    if ((after && pickupDateTime < after) || (before && pickupDateTime > before)) return false
  }
  if (days && !isIn(days, pickupDay)) return false
  return (
    !hours ||
    (pickupTime !== undefined && hours.some(({ from, to }) => isTimeInRange(pickupTime, from, to)))
  )
}

/** A range that ends earlier than it starts runs across midnight. */
export function isTimeInRange(time: string, from: string, to: string): boolean {
  const [minutes, start, end] = [time, from, to].map(parseMinutes) as [number, number, number]
  // From 22:00 to 06:00 is 1320 to 360, so 23:30 at 1410 passes the first test, 06:00 at 360 the
  // second, and 06:01 neither. Equal ends match just that one minute.
  return end < start ? minutes >= start || minutes <= end : start <= minutes && minutes <= end
}

/**
 * Turns "06:01" into 361; a part for seconds would be ignored.
 */
export function parseMinutes(time: string): number {
  const [hours, minutes] = time.split(':')
  return Number(hours) * 60 + Number(minutes)
}

export function evaluateCalendarDateCondition(
  { dates }: Condition<'CALENDAR_DATE'>,
  { pickupMonth, pickupDayOfMonth, pickupDateTime = '' }: FareContext,
): boolean {
  // The separate month and day are used only when both are given, otherwise they come from the
  // date text. The leading 0 stands in the place of the year, which is skipped either way.
  const [, month, day] =
    pickupMonth && pickupDayOfMonth
      ? [0, pickupMonth, pickupDayOfMonth]
      : pickupDateTime.slice(0, 10).split('-').map(Number)
  return dates.some((date) => date.month === month && date.day === day)
}

export const evaluatePaymentMethodCondition = (
  { ids }: Condition<'PAYMENT_METHOD'>,
  { paymentMethodId }: FareContext,
) => isIn(ids, paymentMethodId)

export const evaluateCustomFieldCondition = (
  { key, oneOf }: Condition<'CUSTOM_FIELD'>,
  { customFields }: FareContext,
) => isIn(oneOf, customFields?.[key])

export function evaluateDistanceCondition(
  { maxDistance }: Condition<'DISTANCE'>,
  { distanceMeters }: FareContext,
  { distanceUnit }: FareCalculationSettings,
): boolean {
  if (distanceMeters === undefined) return false
  const distance = convertToUnit(distanceMeters, distanceUnit)
  return distance !== undefined && distance <= maxDistance
}

export function convertToUnit(meters: number, unit: DistanceUnit): number | undefined {
  // Division can leave a tiny excess, which would push a distance lying right on a bound past it.
  if (unit === DistanceUnit.Miles) return withoutNoise(meters / MILE)
  if (unit === DistanceUnit.Meters) return meters
}

export function evaluateZoneRouteCondition(
  { routes, useZoneAreas, allBidirectional }: Condition<'ZONE_ROUTE'>,
  context: FareContext,
): boolean {
  const { pickup, dropoff } = findZones(context, useZoneAreas)
  // Both ends must be known, even for a route that leaves one of them open.
  if (!pickup || !dropoff) return false
  return routes.some((route) =>
    V2RouteMatching.routeMatches(route, pickup, dropoff, allBidirectional),
  )
}

export function evaluateWithinZoneTravelCondition(
  { zoneIds, useZoneAreas }: Condition<'WITHIN_ZONE_TRAVEL'>,
  context: FareContext,
): boolean {
  const { pickup, dropoff } = findZones(context, useZoneAreas)
  // The check for a pickup zone comes first, because two missing zones would otherwise count as
  // equal.
  return Boolean(pickup) && pickup === dropoff && (!zoneIds || isIn(zoneIds, pickup))
}

/**
 * Each end falls back to its zone by itself, so a pickup zone can be compared with a drop-off
 * area.
 */
function findZones(context: FareContext, useZoneAreas = false) {
  const { pickupZoneId, dropoffZoneId, pickupZoneAreaId, dropoffZoneAreaId } = context
  return {
    pickup: (useZoneAreas && pickupZoneAreaId) || pickupZoneId,
    dropoff: (useZoneAreas && dropoffZoneAreaId) || dropoffZoneId,
  }
}

export function evaluateRiderCountCondition(
  { riderTypes, count, minCount, maxCount }: Condition<'RIDER_COUNT'>,
  riders: readonly ExpandedRider[],
): boolean {
  const number = riderTypes
    ? riders.filter(({ type }) => riderTypes.includes(type)).length
    : riders.length
  // An exact count and the bounds apply together when both are given.
  return (
    (count === undefined || number === count) && isWithin({ min: minCount, max: maxCount })(number)
  )
}

export function evaluateRiderCompositionCondition(
  { hasRiderTypes, onlyRiderTypes, minCount = 1 }: Condition<'RIDER_COMPOSITION'>,
  riders: readonly ExpandedRider[],
): boolean {
  // When both lists are given, hasRiderTypes decides and the other is ignored.
  const types = hasRiderTypes ?? onlyRiderTypes
  if (!types) return false
  const number = riders.filter(({ type }) => types.includes(type)).length
  // In the case of onlyRiderTypes nobody else may travel: an adult with two children gives 1 of 3
  // for adults and seniors, which fails.
  const isComplete = hasRiderTypes !== undefined || number === riders.length
  // At least one matching rider is needed even with a minCount of 0, so an empty party doesn't
  // satisfy the condition.
  return isComplete && number >= Math.max(1, minCount)
}
