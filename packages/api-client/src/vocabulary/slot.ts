/*
 * Sorts slots by their slotType and lays a route out as one list. The predicates read nothing but
 * slotType, so they accept any object that carries it, and getRequestId relies on one of them to
 * decide whether a requestId counts.
 */
import { SlotType } from '@quillon/domain-logic/slot'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const SlotArrivedStatus = defineEnum(['pickupArrived', 'dropoffArrived'])
export type SlotArrivedStatus = EnumValue<typeof SlotArrivedStatus>

type SlotOfType = { slotType: SlotType }
type RouteOf<Slot> = { start: Slot; stops: readonly Slot[]; end?: Slot | null }

export function isTerminalSlot({ slotType }: SlotOfType) {
  return slotType === SlotType.StartLocation || slotType === SlotType.EndLocation
}

export function isMatchedRequestSlot({ slotType }: SlotOfType) {
  return slotType === SlotType.Pickup || slotType === SlotType.Dropoff
}

export function isBreakSlot({ slotType }: SlotOfType) {
  return slotType === SlotType.DriverBreak
}

export function isRouteStopSlot({ slotType }: SlotOfType) {
  return slotType === SlotType.RouteStop
}

/** Other slots can carry an id as well, of a request that they don't serve. */
export function getRequestId(slot: SlotOfType & { requestId?: string | null }) {
  return isMatchedRequestSlot(slot) ? slot.requestId : undefined
}

/**
 * Keeps travel order: start, stops as given, then end. A null or missing end adds nothing, so two
 * stops without an end yield three slots.
 */
export function getAllSlots<Slot>({ start, stops, end }: RouteOf<Slot>): Slot[] {
  return [start, ...stops, ...(end ? [end] : [])]
}
