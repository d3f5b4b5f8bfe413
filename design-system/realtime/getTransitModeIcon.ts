import type { JourneyOptionLegMode, LegMode } from '@quillon/api-client/vocabulary/journey'
import type { GtfsRouteMode } from '@quillon/gtfs-client/vocabulary/route'

import type { GlyphName } from '../icons/GlyphIconWrapper'

type TransitMode = GtfsRouteMode | LegMode | JourneyOptionLegMode

/** Routes name their mode in capitals, the legs of a journey in small letters. */
const icons: Partial<Record<TransitMode, GlyphName>> = {
  TROLLEYBUS: 'bus',
  BUS: 'bus',
  onDemand: 'bus',
  bus: 'bus',
  MONORAIL: 'train',
  RAIL: 'train',
  TRAIN: 'train',
  train: 'train',
  TRAM: 'train-tram',
  tram: 'train-tram',
  FERRY: 'ferry',
  AIRPLANE: 'plane',
  SUBWAY: 'subway',
  CARPOOL: 'taxi',
  TAXI: 'taxi',
  walk: 'walking',
  bicycle: 'bicycle',
}

export const getTransitModeIcon = (mode?: TransitMode | null): GlyphName =>
  (mode && icons[mode]) || 'question'
