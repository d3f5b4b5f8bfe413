import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ZoneType = defineEnum(['staticStops', 'optimizedStops', 'doorToDoor'])
export type ZoneType = EnumValue<typeof ZoneType>

/** Which end of a trip a zone serves. */
export const ZoneDirection = defineEnum(['pickup', 'dropoff', 'any'])
export type ZoneDirection = EnumValue<typeof ZoneDirection>
