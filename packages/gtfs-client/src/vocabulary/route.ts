/*
 * Defines the modes of a route and the directions of travel.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

export const GtfsRouteMode = {
  Airplane: 'AIRPLANE',
  Bus: 'BUS',
  CableCar: 'CABLE_CAR',
  Carpool: 'CARPOOL',
  Coach: 'COACH',
  Ferry: 'FERRY',
  Funicular: 'FUNICULAR',
  Gondola: 'GONDOLA',
  Monorail: 'MONORAIL',
  Rail: 'RAIL',
  Subway: 'SUBWAY',
  Taxi: 'TAXI',
  Train: 'TRAIN',
  Tram: 'TRAM',
  Trolleybus: 'TROLLEYBUS',
} as const
export type GtfsRouteMode = EnumValue<typeof GtfsRouteMode>

/** A direction of travel; the value also gives its member's name. */
export enum GtfsDirectionType {
  IRRELEVANT = -1,
  /**
   * Zero is falsy, so test for a missing direction with `undefined`. The schemas hold
   * `directionId` as a string, which never strictly equals these numbers.
   */
  INBOUND = 0,
  OUTBOUND = 1,
}
