import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Only on-demand services exist; the field remains for older clients. */
export const ServiceType = defineEnum(['ondemand'], { OnDemand: 'ondemand' })
export type ServiceType = EnumValue<typeof ServiceType>

export const ServiceStatus = defineEnum(['enabled', 'disabled', 'archived'])
export type ServiceStatus = EnumValue<typeof ServiceStatus>

/**
 * How the least notice before a trip is given: not at all, in seconds before the pickup, or as a
 * time of the day before.
 */
export const MinAdvanceBookingType = defineEnum(['none', 'fixedOffset', 'timeOfDay'])
export type MinAdvanceBookingType = EnumValue<typeof MinAdvanceBookingType>

export const TripFulfillmentStyle = defineEnum(['staticStops', 'doorToDoor'])
export type TripFulfillmentStyle = EnumValue<typeof TripFulfillmentStyle>

export const ServiceTripType = defineEnum(['leaveNow', 'leaveAt', 'arriveBy'])
export type ServiceTripType = EnumValue<typeof ServiceTripType>

/** Whether drivers cancel a trip themselves or ask the dispatcher. */
export const ServiceCancellationPolicy = defineEnum(['allowDriversToCancel', 'askDispatcher'])
export type ServiceCancellationPolicy = EnumValue<typeof ServiceCancellationPolicy>

/** The rank of one fleet among those linked to a service. */
export const ServiceFleetPriority = defineEnum(['high', 'medium', 'low'])
export type ServiceFleetPriority = EnumValue<typeof ServiceFleetPriority>

/** The rank of a service among those that share a fleet. */
export const MatchingPriority = defineEnum(['low', 'high'])
export type MatchingPriority = EnumValue<typeof MatchingPriority>

/** What a detour is measured against. */
export const DetourType = defineEnum(['directTravelTime', 'fixedRouteEquivalent'])
export type DetourType = EnumValue<typeof DetourType>

export const DetourFlexibilityLevel = defineEnum(['l1', 'l2', 'l3', 'l4'])
export type DetourFlexibilityLevel = EnumValue<typeof DetourFlexibilityLevel>

/** Superseded by the type of the fleet. */
export const ServiceSupplyType = defineEnum(['guaranteedSupply', 'unlimitedSupply', 'mixedSupply'])
export type ServiceSupplyType = EnumValue<typeof ServiceSupplyType>
