/*
 * Describes fleets: how they get their trips, which outside providers can carry them out, why such
 * a provider's trip was cancelled, and what is measured over which fleets.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * How trips reach drivers: matched, offered for acceptance, or carried out by an outside provider.
 */
export const FleetType = defineEnum(['autoAccept', 'acceptReject', 'external'])
export type FleetType = EnumValue<typeof FleetType>

export const FleetStatus = defineEnum(['active', 'archived'])
export type FleetStatus = EnumValue<typeof FleetStatus>

export const FleetExternalDispatchProvider = defineEnum(['lyft', 'uzurv', 'uber', 'mti', 'jagwire'])
export type FleetExternalDispatchProvider = EnumValue<typeof FleetExternalDispatchProvider>

/**
 * The explicit names repeat the values, so members are written with a small first letter, as in
 * riderNoShow, unlike those of the provider list. A plain rejection and one by the provider are
 * separate reasons.
 */
export const ExternalDispatchCancelledReason = defineEnum(
  [
    'riderNoShow',
    'driverNoShow',
    'rideReassigned',
    'riderCancelled',
    'driverCancelled',
    'rejected',
    'rejectedByProvider',
    'other',
  ],
  {
    riderNoShow: 'riderNoShow',
    driverNoShow: 'driverNoShow',
    rideReassigned: 'rideReassigned',
    riderCancelled: 'riderCancelled',
    driverCancelled: 'driverCancelled',
    rejected: 'rejected',
    rejectedByProvider: 'rejectedByProvider',
    other: 'other',
  },
)
export type ExternalDispatchCancelledReason = EnumValue<typeof ExternalDispatchCancelledReason>

/**
 * Each provider has its own list of environments, though the values are the same for now.
 */
export const LyftEnvironment = defineEnum(['sandbox', 'production'])
export type LyftEnvironment = EnumValue<typeof LyftEnvironment>

export const MtiEnvironment = defineEnum(['sandbox', 'production'])
export type MtiEnvironment = EnumValue<typeof MtiEnvironment>

export const FleetMetricType = defineEnum(['duty', 'onTimePerformance', 'dutyLateness'])
export type FleetMetricType = EnumValue<typeof FleetMetricType>

export const FleetMetricScope = defineEnum(['all', 'active', 'archived', 'allInternalAndShared'])
export type FleetMetricScope = EnumValue<typeof FleetMetricScope>

/** The outside providers that the first version of outside-fleet booking does not serve. */
export const UNSUPPORTED_FAROVAN_V1_PROVIDERS: readonly FleetExternalDispatchProvider[] = [
  FleetExternalDispatchProvider.Lyft,
]
