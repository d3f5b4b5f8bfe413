/*
 * Translates constraint overrides between the current form and the legacy one. Reading stored
 * records runs in three steps: they are split by type, the legacy ones are grouped by request id,
 * and each group is merged into one current record. The way back makes at most one legacy record
 * for each end of the ride. Nothing is kept between calls and inputs are not changed, but the
 * order of the stored records matters, because the merge lets later ones win.
 */
import type { z } from 'zod'

import {
  ConstraintOverrideType,
  OffsetDirection,
  TimeConstraintType,
  type DutyEndConstraintOverride,
  type legacyAbsoluteConstraintOverrideSchema,
  type legacyRelativeConstraintOverrideSchema,
  type LegacyRequestConstraintOverride,
  type RequestConstraintOverride,
} from '../../constraintOverride'
import { SlotType } from '../../slot'

type AbsoluteOverride = z.infer<typeof legacyAbsoluteConstraintOverrideSchema>
type RelativeOverride = z.infer<typeof legacyRelativeConstraintOverrideSchema>
type StoredOverride =
  RequestConstraintOverride | DutyEndConstraintOverride | LegacyRequestConstraintOverride
type SlotEnd = AbsoluteOverride['slotType']

/**
 * Overrides are stored in two generations: now one record holds all about a request, the legacy
 * form has a record for each slot.
 */
export const ConstraintOverridesConverter = {
  /** A slot with a window takes the window's override, one without the time in the vehicle's. */
  toLegacyRequestOverrides(
    override: RequestConstraintOverride,
    hasPickupWindow: boolean,
    hasDropoffWindow: boolean,
  ) {
    const { requestId, pickupOverride, dropoffOverride, timeInVehicleOverride } = override
    const { Pickup, Dropoff } = SlotType
    const { toAbsoluteConstraintOverride, toRelativeConstraintOverride } =
      ConstraintOverridesConverter
    // The flags alone choose the kind of record: a slot with a window but no override of it gives
    // null and does not fall back to the time in the vehicle. With only a pickup window and a time
    // in the vehicle of 900 with a maximum of 1,200, the drop-off gets `newTimeInVehicle` 900 and
    // `maxOffset` 1,200, counted after the pickup. With no window at all, both slots carry that
    // same override in opposite directions.
    return {
      pickupOverride: hasPickupWindow
        ? toAbsoluteConstraintOverride(requestId, Pickup, pickupOverride)
        : toRelativeConstraintOverride(
            requestId,
            Pickup,
            timeInVehicleOverride,
            OffsetDirection.Before,
          ),
      dropoffOverride: hasDropoffWindow
        ? toAbsoluteConstraintOverride(requestId, Dropoff, dropoffOverride)
        : toRelativeConstraintOverride(
            requestId,
            Dropoff,
            timeInVehicleOverride,
            OffsetDirection.After,
          ),
    }
  },

  toAbsoluteConstraintOverride(
    requestId: string,
    slotType: SlotEnd,
    override: RequestConstraintOverride['pickupOverride'],
  ): AbsoluteOverride | null {
    if (!override) return null
    return {
      type: ConstraintOverrideType.LegacyAbsolute,
      slotType,
      requestId,
      scheduledTs: override.scheduledTs,
      constraint: { type: TimeConstraintType.Absolute, ...override.constraint },
    }
  },

  toRelativeConstraintOverride(
    requestId: string,
    slotType: SlotEnd,
    override: RequestConstraintOverride['timeInVehicleOverride'],
    direction: OffsetDirection,
  ): RelativeOverride | null {
    // No override means no legacy record, which is null here, whereas the search functions below
    // answer undefined.
    if (!override) return null
    return {
      type: ConstraintOverrideType.LegacyRelative,
      slotType,
      requestId,
      newTimeInVehicle: override.timeInVehicle,
      constraint: {
        type: TimeConstraintType.Relative,
        maxOffset: override.maxTimeInVehicle,
        direction,
      },
    }
  },

  /** Both generations as the current one. */
  fromStoredOverrides(overrides: readonly StoredOverride[]) {
    const { requestOverrides, dutyOverrides, legacyRequestOverrides } =
      ConstraintOverridesConverter.partitionConstraintOverrides(overrides)
    // Merging happens among legacy records only. A request stored in both forms therefore gets two
    // entries in the result, the current one first.
    const converted = ConstraintOverridesConverter.legacyToRequestOverrides(legacyRequestOverrides)
    return { requestOverrides: [...requestOverrides, ...converted], dutyOverrides }
  },

  partitionConstraintOverrides(overrides: readonly StoredOverride[]) {
    // Filters the whole list once per call and keeps the stored order, on which the merge relies.
    // The cast widens the array so that `includes` accepts any override type; the predicate then
    // narrows the result to the types asked for.
    const ofType = <Type extends ConstraintOverrideType>(...types: Type[]) =>
      overrides.filter((override): override is Extract<StoredOverride, { type: Type }> =>
        (types as ConstraintOverrideType[]).includes(override.type),
      )
    const { Request, DutyEnd, LegacyAbsolute, LegacyRelative } = ConstraintOverrideType
    return {
      requestOverrides: ofType(Request),
      dutyOverrides: ofType(DutyEnd),
      legacyRequestOverrides: ofType(LegacyAbsolute, LegacyRelative),
    }
  },

  legacyToRequestOverrides(
    overrides: readonly LegacyRequestConstraintOverride[],
  ): RequestConstraintOverride[] {
    // A set keeps the order of insertion, so results follow the first appearance of each request:
    // records for a, b, a give one override for a, then one for b. An empty list gives an empty
    // result.
    const requestIds = new Set(overrides.map(({ requestId }) => requestId))
    return [...requestIds].map((id) =>
      mergeLegacyOverrides(
        id,
        overrides.filter(({ requestId }) => requestId === id),
      ),
    )
  },

  /** What was overridden for an estimate holds for the request that it becomes. */
  replaceEstimateIdWithRequestIdForRequestToMatch<Override extends { requestId: string }>(
    overrides: readonly Override[],
    estimateId: string,
    requestId: string,
  ): Override[] {
    // Matching overrides are copied with the new id, so the caller's objects stay as they were;
    // the others are returned as the same objects.
    return overrides.map((override) =>
      override.requestId === estimateId ? { ...override, requestId } : override,
    )
  },
}

/** Of several records of one kind, the last counts. */
function mergeLegacyOverrides(
  requestId: string,
  overrides: LegacyRequestConstraintOverride[],
): RequestConstraintOverride {
  const pickupOverride = findWindowOverride(overrides, SlotType.Pickup)
  const dropoffOverride = findWindowOverride(overrides, SlotType.Dropoff)
  // A relative record on the pickup beats one on the drop-off, even if the latter was stored
  // later. Both durations come from the one record that is chosen, never mixed from two.
  const timeInVehicleOverride =
    findTimeInVehicleOverride(overrides, SlotType.Pickup) ??
    findTimeInVehicleOverride(overrides, SlotType.Dropoff)
  // Spreading undefined adds no key, so an override that was not found is left out instead of
  // being present as undefined. The two flags say only whether an absolute record was found for
  // that slot, not what windows the request itself has.
  return {
    type: ConstraintOverrideType.Request,
    requestId,
    ...(pickupOverride && { pickupOverride }),
    ...(dropoffOverride && { dropoffOverride }),
    ...(timeInVehicleOverride && { timeInVehicleOverride }),
    hasPickupWindow: pickupOverride !== undefined,
    hasDropoffWindow: dropoffOverride !== undefined,
  }
}

function findWindowOverride(overrides: LegacyRequestConstraintOverride[], slotType: SlotEnd) {
  // Searching from the end makes the newest position in the list win without sorting.
  const found = overrides.findLast(
    (override): override is AbsoluteOverride =>
      override.type === ConstraintOverrideType.LegacyAbsolute && override.slotType === slotType,
  )
  if (!found) return undefined
  // Picks the three times one by one so that the `type` of the legacy constraint does not get into
  // the current form.
  const { min, desired, max } = found.constraint
  return { scheduledTs: found.scheduledTs, constraint: { min, desired, max } }
}

function findTimeInVehicleOverride(
  overrides: LegacyRequestConstraintOverride[],
  slotType: SlotEnd,
) {
  const found = overrides.findLast(
    (override): override is RelativeOverride =>
      override.type === ConstraintOverrideType.LegacyRelative && override.slotType === slotType,
  )
  // Undefined passes through when there is no such record. The direction of the offset is dropped,
  // as the current form has no place for it.
  return (
    found && { timeInVehicle: found.newTimeInVehicle, maxTimeInVehicle: found.constraint.maxOffset }
  )
}
