/*
 * Walks through slots once, in the order given, and gathers neighbouring ones into stops. A slot
 * is compared with the latest bin only, so a place visited again later opens a new bin. It joins
 * when the geohashes match, or when the times are equal and the estimated drive is short. A slot
 * without a place throws before it is compared.
 */
import { MetadataError } from '@quillon/error-types/MetadataError'
import { geohash } from '@quillon/geometry/geohash'
import type { Point } from '@quillon/geometry/geoJson'

import { ApproximateRoutingCosts } from './ApproximateRoutingCosts'
import type { DutySlot } from './dutySlot'
import { SlotType } from '../../slot'

type BinnedSlot = Pick<DutySlot, 'type' | 'scheduledTs' | 'scheduledLocation'>

/** Slots that are served at one stop; place and time are those of the first. */
export type SlotBin<Slot> = { location: Point; scheduledTs?: number | null; slots: Slot[] }

const APPROXIMATE_ROUTE_DURATION_THRESHOLD_SECONDS = 15

export const SlotBinCalculator = {
  APPROXIMATE_ROUTE_DURATION_THRESHOLD_SECONDS,

  /** Groups slots in schedule order. A driver's break is a stop of its own. */
  binByGeohash<Slot extends BinnedSlot>(slots: readonly Slot[]): SlotBin<Slot>[] {
    const bins: SlotBin<Slot>[] = []
    let previous: Slot | undefined
    for (const slot of slots) {
      const location = SlotBinCalculator.validateScheduledLocation(slot)
      const bin = bins.at(-1)
      // The previous slot counts too: otherwise a pickup right after a break at the same place
      // would join the break's bin.
      const isNearBreak = [slot, previous].some((each) => each?.type === SlotType.DriverBreak)
      if (bin && !isNearBreak && isServedAt(bin, location, slot.scheduledTs)) bin.slots.push(slot)
      else bins.push({ location, scheduledTs: slot.scheduledTs, slots: [slot] })
      previous = slot
    }
    return bins
  },

  geohashSlot: (slot: BinnedSlot): string =>
    geohash(SlotBinCalculator.validateScheduledLocation(slot)),

  validateScheduledLocation(slot: BinnedSlot): Point {
    if (slot.scheduledLocation) return slot.scheduledLocation
    throw new MetadataError('every slot should have a scheduled location', { slot })
  },
}

function isServedAt(
  bin: SlotBin<unknown>,
  location: Point,
  scheduledTs: number | null | undefined,
): boolean {
  // The times are not compared here, so a pickup at 1 and a drop-off at 2 in the same cell share a
  // bin.
  if (geohash(location) === geohash(bin.location)) return true
  const duration = ApproximateRoutingCosts.getDuration(location, bin.location)
  // Measured from the bin's first slot, so a chain of short hops can't drift away from it. At
  // equal times, 0.001 degrees is about 122 m or 12.6 s and joins. Two null times are equal, but
  // null and undefined are not.
  return scheduledTs === bin.scheduledTs && duration < APPROXIMATE_ROUTE_DURATION_THRESHOLD_SECONDS
}
