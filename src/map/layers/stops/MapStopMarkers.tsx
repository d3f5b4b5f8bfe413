import { useEffect, useMemo } from 'react'

import type { Stop } from '@quillon/api-client/records/stop'

import { useFavorites } from '@/app-screens/favorites/queries/FavoritesProvider'
import type { MapRegion } from '@/device/map-view/types'

import { StopMarkers, StopStyle } from './StopMarkers'
import { useAreaStops } from './useAreaStops'
import { withoutThoseAt } from '../samePlace'

type Props = {
  mapRegion: MapRegion
  zoomLevel?: number
  /**
   * Where to look for regular stops: in this region whatever the zoom level, or, when null, in what
   * the map shows once it is close enough. Without it, in what the map shows, always.
   */
  searchOverride?: MapRegion | null
  focusedStopId?: string
  /** A favourite there has a marker of its own. */
  hideStopsAtFavoriteLocations?: boolean
  onStopsLoadingStateChanged?: (isLoading: boolean) => void
  onStopsChanged?: (stops: readonly Stop[]) => void
  onStopPress?: (stop: Stop) => void
}

/** Streets can be told apart from here on. */
const regularStopsZoom = 15
const none: readonly Stop[] = []

/** The organisation's stops: important ones as pins everywhere, the others near by. */
export function MapStopMarkers({
  mapRegion,
  zoomLevel = 13,
  searchOverride,
  focusedStopId,
  hideStopsAtFavoriteLocations = false,
  onStopsLoadingStateChanged,
  onStopsChanged,
  onStopPress,
}: Props) {
  const { favorites } = useFavorites()
  const isRegularShown = searchOverride !== null || zoomLevel >= regularStopsZoom
  const regular = useAreaStops(
    { region: searchOverride ?? mapRegion, maxImportance: 0 },
    { enabled: isRegularShown },
  )
  const important = useAreaStops({ minImportance: 1 })

  const regularStops = useMemo(() => {
    if (!isRegularShown || !regular.data) return none
    const taken = hideStopsAtFavoriteLocations ? favorites.map(({ location }) => location) : []
    return withoutThoseAt(regular.data, taken)
  }, [isRegularShown, regular.data, hideStopsAtFavoriteLocations, favorites])
  const importantStops = important.data ?? none

  const shown = useMemo(() => [...regularStops, ...importantStops], [regularStops, importantStops])
  useEffect(() => onStopsChanged?.(shown), [shown, onStopsChanged])

  const isLoading = regular.isLoading || important.isLoading
  useEffect(() => onStopsLoadingStateChanged?.(isLoading), [isLoading, onStopsLoadingStateChanged])

  return (
    <>
      <StopMarkers stops={regularStops} focusedStopId={focusedStopId} onStopPress={onStopPress} />
      <StopMarkers
        stops={importantStops}
        focusedStopId={focusedStopId}
        stopStyleOverride={StopStyle.Important}
        onStopPress={onStopPress}
      />
    </>
  )
}
