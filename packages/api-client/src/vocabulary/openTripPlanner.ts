/*
 * Mode vocabularies for OpenTripPlanner, split by the part of an itinerary in which a mode is
 * used.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Modes of an itinerary without transit. */
export const OpenTripPlannerDirectMode = defineEnum([
  'BICYCLE',
  'BICYCLE_PARKING',
  'BICYCLE_RENTAL',
  'CAR',
  'CAR_PARKING',
  'CAR_RENTAL',
  'FLEX',
  'SCOOTER_RENTAL',
  'WALK',
])
export type OpenTripPlannerDirectMode = EnumValue<typeof OpenTripPlannerDirectMode>

/** Modes to reach and to leave transit. */
export const OpenTripPlannerAccessMode = defineEnum([
  'BICYCLE',
  'BICYCLE_PARKING',
  'BICYCLE_RENTAL',
  'CAR',
  'CAR_DROP_OFF',
  'CAR_PARKING',
  'CAR_RENTAL',
  'FLEX',
  'SCOOTER_RENTAL',
  'WALK',
])
/**
 * `CAR_DROP_OFF` is the one addition to the direct modes: being dropped off presupposes a further
 * leg.
 */
export type OpenTripPlannerAccessMode = EnumValue<typeof OpenTripPlannerAccessMode>

/**
 * Upper-case, unlike `TransitMode` for groups: `CABLE_CAR` there is `cable_car`, so values need
 * converting between the two.
 */
export const OpenTripPlannerTransitMode = defineEnum([
  'AIRPLANE',
  'BUS',
  'CABLE_CAR',
  'CARPOOL',
  'COACH',
  'FERRY',
  'FUNICULAR',
  'GONDOLA',
  'MONORAIL',
  'RAIL',
  'SUBWAY',
  'TAXI',
  'TRAM',
  'TROLLEYBUS',
])
export type OpenTripPlannerTransitMode = EnumValue<typeof OpenTripPlannerTransitMode>
