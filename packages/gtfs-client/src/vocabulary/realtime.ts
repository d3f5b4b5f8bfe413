/*
 * Holds the occupancy levels and realtime states that the schemas accept from a server.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * Sorted by name, not by fullness: `EMPTY` comes second, so an index can't serve as a level.
 */
export const OccupancyStatus = defineEnum([
  'CRUSHED_STANDING_ROOM_ONLY',
  'EMPTY',
  'FEW_SEATS_AVAILABLE',
  'FULL',
  'MANY_SEATS_AVAILABLE',
  'NOT_ACCEPTING_PASSENGERS',
  'NO_DATA_AVAILABLE',
  'STANDING_ROOM_ONLY',
])
export type OccupancyStatus = EnumValue<typeof OccupancyStatus>

export const IRealtimeState = defineEnum(['ADDED', 'CANCELED', 'MODIFIED', 'SCHEDULED', 'UPDATED'])
export type IRealtimeState = EnumValue<typeof IRealtimeState>
