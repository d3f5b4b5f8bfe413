import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RequestRecurrenceStatus = defineEnum(['active', 'deactivated'])
export type RequestRecurrenceStatus = EnumValue<typeof RequestRecurrenceStatus>

/** The inbound leg returns from the requested drop-off to the requested pickup. */
export const TripGroupDirection = defineEnum(['outbound', 'inbound'])
export type TripGroupDirection = EnumValue<typeof TripGroupDirection>

/** The trip end that all recurrences of a trip group share. */
export const TripGroupSlotType = defineEnum(['pickup', 'dropoff'])
export type TripGroupSlotType = EnumValue<typeof TripGroupSlotType>
