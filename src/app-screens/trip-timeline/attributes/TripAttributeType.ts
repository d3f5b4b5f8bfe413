import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What riders can change of a booked trip. */
export const TripAttributeType = defineEnum(['riders', 'accessibilityFeatures'])
export type TripAttributeType = EnumValue<typeof TripAttributeType>
