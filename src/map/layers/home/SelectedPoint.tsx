/*
 * Draws a small pin where the rider chose a place that is neither a stop nor another known object,
 * and ends the selection when that pin is pressed. It keeps no state: the pin context alone
 * decides whether and where it appears.
 */
import { buildPoint } from '@quillon/geometry/geoJson'

import type { SelectPoint } from './HomeLayers'
import { smallPinOffset } from '../../markers/FocusableMarker'
import { Marker } from '../../markers/Marker'
import { MarkerTypes } from '../../markers/MarkerTypes'
import { SelectionPin, SelectionPinVariant } from '../../markers/SelectionPin'
import { useMapPinContext } from '../../pin/MapPinProvider'

/** The pin of a mere point; whatever else is selected has a marker that shows it. */
export function SelectedPoint({ onSelect }: { onSelect: SelectPoint }) {
  const { mapPin } = useMapPinContext()
  // A type, such as 'stop' or 'station', marks a pin that belongs to an object.
  if (!mapPin || mapPin.type) return null
  return (
    <Marker
      name={MarkerTypes.SelectionPin}
      testID={MarkerTypes.SelectionPin}
      coordinate={buildPoint(mapPin.longitude, mapPin.latitude)}
      centerOffset={smallPinOffset}
      stopPropagation
      onPress={() => onSelect()}
    >
      <SelectionPin variant={SelectionPinVariant.Small} iconSize={12} />
    </Marker>
  )
}
