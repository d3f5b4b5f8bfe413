/*
 * Decides whether recurring trips can travel as a group in one direction. `validateFeasibility`
 * first refuses inputs that cannot be compared, then tries the pickup and after it the drop-off.
 * Both go through `shareSlot`, which wants close times, equal intents and equal places. The result
 * names the shared slot or carries the reason for the refusal.
 */
import { arePointsEqual } from '@quillon/geometry/equality'
import type { Point } from '@quillon/geometry/geoJson'
import { MINUTE } from '@quillon/time/units'

import { TripGroupDirection, TripGroupSlotType } from './recurrence'
import type { RequestIntentType } from './request'

/** A recurring trip; its times are seconds from midnight. Without an inbound time it has no return. */
export type GroupedRecurrence = {
  serviceId: string
  outboundTime: number
  outboundTimeIntent: RequestIntentType
  inboundTime: number | null
  inboundTimeIntent: RequestIntentType | null
  requestedPickupLocation: Point
  requestedDropoffLocation: Point
}

export type TripGroupFeasibility =
  { isFeasible: true; sharedSlot: TripGroupSlotType } | { isFeasible: false; message: string }

/** Recurring trips can form a group when they share their pickup or their drop-off. */
export const TripGroupValidator = {
  MAX_DURATION_BETWEEN_RECURRENCES_SECONDS: 5 * MINUTE,

  validateFeasibility(
    recurrences: readonly GroupedRecurrence[],
    direction: TripGroupDirection,
    checkPickup = true,
    checkDropoff = true,
  ): TripGroupFeasibility {
    // The later checks compare with the first trip, so an empty list has to leave here.
    const [first] = recurrences
    if (!first) return infeasible('No recurrences provided')
    const isInbound = direction === TripGroupDirection.Inbound
    // This must come before the slot checks, because `shareSlot` drops null times and would
    // measure the spread without that trip.
    if (isInbound && recurrences.some(({ inboundTime }) => inboundTime === null)) {
      return infeasible('Recurrence does not have an inbound time')
    }
    if (recurrences.some(({ serviceId }) => serviceId !== first.serviceId)) {
      return infeasible("Services don't match")
    }
    // When both ends match, the pickup wins. Switching a check off skips that end, and with both
    // off the answer is the mismatch below.
    if (checkPickup && TripGroupValidator.validateForPickup(recurrences, direction)) {
      return { isFeasible: true, sharedSlot: TripGroupSlotType.Pickup }
    }
    if (checkDropoff && TripGroupValidator.validateForDropoff(recurrences, direction)) {
      return { isFeasible: true, sharedSlot: TripGroupSlotType.Dropoff }
    }
    return infeasible('Location or time mismatch on both pickup and dropoff.')
  },

  /** The return trip starts where the outbound one ended. */
  validateForPickup: (recurrences: readonly GroupedRecurrence[], direction: TripGroupDirection) =>
    direction === TripGroupDirection.Outbound
      ? shareSlot(recurrences, direction, 'requestedPickupLocation')
      : shareSlot(recurrences, direction, 'requestedDropoffLocation'),

  validateForDropoff: (recurrences: readonly GroupedRecurrence[], direction: TripGroupDirection) =>
    direction === TripGroupDirection.Outbound
      ? shareSlot(recurrences, direction, 'requestedDropoffLocation')
      : shareSlot(recurrences, direction, 'requestedPickupLocation'),
}

function infeasible(message: string): TripGroupFeasibility {
  return { isFeasible: false, message }
}

function shareSlot(
  recurrences: readonly GroupedRecurrence[],
  direction: TripGroupDirection,
  place: 'requestedPickupLocation' | 'requestedDropoffLocation',
): boolean {
  const isOutbound = direction === TripGroupDirection.Outbound
  const times = recurrences
    .map((recurrence) => (isOutbound ? recurrence.outboundTime : recurrence.inboundTime))
    .filter((time) => typeof time === 'number')
  // The spread covers the whole group, not neighbours: times of 0, 200 and 400 give 400 and fail,
  // though each step is only 200. Exactly 300 passes.
  const spread = Math.max(...times) - Math.min(...times)
  if (spread > TripGroupValidator.MAX_DURATION_BETWEEN_RECURRENCES_SECONDS) return false

  const intent = isOutbound ? 'outboundTimeIntent' : 'inboundTimeIntent'
  // The third argument of the callback is the list itself, from which `first` is taken; a single
  // trip is thus compared with itself.
  return recurrences.every(
    (recurrence, _, [first = recurrence]) =>
      recurrence[intent] === first[intent] && arePointsEqual(recurrence[place], first[place]),
  )
}
