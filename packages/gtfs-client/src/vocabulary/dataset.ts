/*
 * Names the kinds of dataset, the kinds of realtime dataset and the modes of backwards delay
 * propagation, each as a value and a type. It also sets the default reading interval, 30 seconds,
 * which makes two readings a minute.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const GtfsDatasetType = defineEnum(['schedule', 'realtime', 'flex', 'vehicleRental'])
export type GtfsDatasetType = EnumValue<typeof GtfsDatasetType>

/**
 * The values are hyphenated, so compare with the members and not with their names.
 */
export const GtfsRealtimeDatasetType = {
  ServiceAlerts: 'service-alerts',
  VehiclePositions: 'vehicle-positions',
  TripUpdates: 'trip-updates',
} as const
export type GtfsRealtimeDatasetType = EnumValue<typeof GtfsRealtimeDatasetType>

export const BackwardsDelayPropagationType = {
  RequiredNoData: 'required-no-data',
  Required: 'required',
  Always: 'always',
} as const
export type BackwardsDelayPropagationType = EnumValue<typeof BackwardsDelayPropagationType>

/** How often a realtime dataset is read again. */
export const DEFAULT_GTFS_REALTIME_DATASET_FREQUENCY_SEC = 30
