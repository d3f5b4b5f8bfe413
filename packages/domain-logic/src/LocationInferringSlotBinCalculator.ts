import type { DutySlot } from './rules/duty/dutySlot'
import { SlotBinCalculator } from './rules/duty/SlotBinCalculator'
import { SlotListLocationExtractor } from './rules/duty/SlotListLocationExtractor'

type InferredSlot = Pick<DutySlot, 'type' | 'scheduledTs' | 'scheduledLocation'>

export const LocationInferringSlotBinCalculator = {
  /** Groups slots by stop, also when the duty's start or end has no place of its own. */
  binByGeohash: <Slot extends InferredSlot>(slots: readonly Slot[]) =>
    SlotBinCalculator.binByGeohash(SlotListLocationExtractor.populateLocations(slots)),
}
