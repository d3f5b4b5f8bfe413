import { MetadataError } from '@quillon/error-types/MetadataError'
import type { Point } from '@quillon/geometry/geoJson'

import type { DutySlot } from './dutySlot'
import { SlotType } from '../../slot'

type PlacedSlot = Pick<DutySlot, 'type' | 'scheduledLocation'>

class BoundsError extends MetadataError {
  name = 'BoundsError'
}

/** A duty may start and end wherever its first and last stops are. */
export const SlotListLocationExtractor = {
  /** Copies of the slots, each with a place; none at all when no slot has one. */
  populateLocations<Slot extends PlacedSlot>(
    slots: readonly Slot[],
  ): (Slot & { scheduledLocation: Point })[] {
    const locations = SlotListLocationExtractor.extractLocations(slots)
    return locations.map((scheduledLocation, index) => ({ ...slots[index]!, scheduledLocation }))
  },

  extractLocations(slots: readonly PlacedSlot[]): Point[] {
    if (!slots.some(({ scheduledLocation }) => scheduledLocation)) return []
    return slots.map((_, index) => SlotListLocationExtractor.getLocationFromNeighbor(index, slots))
  },

  /** A start takes the place of the slot after it, an end that of the slot before it. */
  getLocationFromNeighbor(index: number, slots: readonly PlacedSlot[]): Point {
    const slot = slots[index]
    if (!slot) throw new BoundsError('Array index out of bounds', { index, array: slots })
    if (slot.scheduledLocation) return slot.scheduledLocation

    const others = slots.filter((_, position) => position !== index)
    switch (slot.type) {
      case SlotType.StartLocation:
        return SlotListLocationExtractor.getLocationFromNeighbor(index, others)
      case SlotType.EndLocation:
        return SlotListLocationExtractor.getLocationFromNeighbor(index - 1, others)
      default:
        throw new MetadataError(
          `Slot of type ${slot.type} should always have a scheduled location`,
          { slot },
        )
    }
  },
}
