import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** How a leg of a booked journey, and every leg on display, is travelled. */
export const LegMode = defineEnum(['onDemand', 'bus', 'train', 'walk', 'tram', 'bicycle'])
export type LegMode = EnumValue<typeof LegMode>

/** How a leg of a planned journey is travelled that nobody has booked yet. */
export const JourneyOptionLegMode = defineEnum([
  'onDemand',
  'bus',
  'train',
  'walk',
  'tram',
  'bicycle',
])
export type JourneyOptionLegMode = EnumValue<typeof JourneyOptionLegMode>

/** How one boards or alights at the end of a leg. */
export const PickupDropoffType = defineEnum(
  ['SCHEDULED', 'COORDINATE_WITH_DRIVER', 'CALL_AGENCY', 'NONE'],
  {
    Scheduled: 'SCHEDULED',
    CoordinateWithDriver: 'COORDINATE_WITH_DRIVER',
    CallAgency: 'CALL_AGENCY',
    None: 'NONE',
  },
)
export type PickupDropoffType = EnumValue<typeof PickupDropoffType>

/** The two lists of a rider's trips. */
export const ListJourneyType = defineEnum(['past', 'scheduled'], {
  PAST: 'past',
  SCHEDULED: 'scheduled',
})
export type ListJourneyType = EnumValue<typeof ListJourneyType>

export const LegType = defineEnum(['onDemand', 'publicTransit', 'walking'])
export type LegType = EnumValue<typeof LegType>

/** Where the rider boards a fixed-route leg and where the rider gets off. */
export const FixedLegMarkerType = defineEnum(['board', 'exit'])
export type FixedLegMarkerType = EnumValue<typeof FixedLegMarkerType>
