import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/* The words that events use for what they tell. */

export const JourneyTypeMixpanel = {
  Fixed: 'Fixed Route',
  Demand: 'Demand Response',
  Mixed: 'Mixed',
  Lyft: 'Lyft',
  WalkingOnly: 'Walking Only',
} as const
export type JourneyTypeMixpanel = EnumValue<typeof JourneyTypeMixpanel>

export const TripType = defineEnum(['journey', 'request'])
export type TripType = EnumValue<typeof TripType>

export const CancelRideStatus = defineEnum(['Processing', 'Matched', 'Scheduled'])
export type CancelRideStatus = EnumValue<typeof CancelRideStatus>
