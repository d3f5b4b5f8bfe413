/*
 * Names the kinds of marker by strings that count at run time, too: `MapMarker` finds the body by
 * them, puts them in its key and passes them on as name and, for kinds in its table, as test ID.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

/** What a marker stands for. Most kinds have a look of their own, which `MapMarker` draws. */
export const MarkerTypes = {
  Preload: 'preload',
  DropoffMarker: 'dropoff-marker',
  PickupPill: 'pickup-pill',
  PickupMarker: 'pickup-marker',
  StartMarker: 'start-marker',
  EndMarker: 'end-marker',
  FixedLegMarker: 'fixed-leg-marker',
  DropoffLabel: 'dropoff-label',
  PickupLabel: 'pickup-label',
  StartLabel: 'start-label',
  EndLabel: 'end-label',
  BoardLabel: 'board-label',
  ExitLabel: 'exit-label',
  StopMarker: 'stop-marker',
  VehicleMarker: 'vehicle-marker',
  SearchLocationMarker: 'search-location-marker',
  TransparentMarker: 'transparent-marker',
  SelectionPin: 'selection-pin',
  BasicMarker: 'basic-marker',
  VehicleRentalStationPin: 'vehicle-rental-station-pin',
  VehicleRentalStation: 'vehicle-rental-station',
} as const
/**
 * Shares the object's name, so one import gives both the values and their type.
 */
export type MarkerTypes = EnumValue<typeof MarkerTypes>
