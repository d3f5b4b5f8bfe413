import type { DutySlot } from './dutySlot'
import { SlotType } from '../../slot'

const SORT_ORDER: Readonly<Record<SlotType, number>> = {
  [SlotType.StartLocation]: 0,
  [SlotType.VehicleLocation]: 1,
  [SlotType.Pickup]: 2,
  [SlotType.Dropoff]: 3,
  [SlotType.RouteStop]: 4,
  [SlotType.EndLocation]: 6,
  [SlotType.DriverBreak]: 7,
}

export const SlotOrdering = {
  getSlotTypeSortOrder: (type: SlotType): number | undefined => SORT_ORDER[type],

  /** By time, then by type, then by id; slots without a time come last. */
  sortSlots<Slot extends Pick<DutySlot, 'id' | 'type' | 'scheduledTs'>>(
    slots: readonly Slot[],
  ): Slot[] {
    return [...slots].sort(
      (a, b) =>
        compare(a.scheduledTs, b.scheduledTs) ||
        compare(SORT_ORDER[a.type], SORT_ORDER[b.type]) ||
        compare(a.id, b.id),
    )
  },
}

/** What is missing comes after what is there, null before absent. */
function compare<Value extends number | string>(
  a: Value | null | undefined,
  b: Value | null | undefined,
): number {
  if (a != null && b != null) return a < b ? -1 : Number(a > b)
  return rankMissing(a) - rankMissing(b)
}

function rankMissing(value: unknown): number {
  if (value === undefined) return 2
  return value === null ? 1 : 0
}
