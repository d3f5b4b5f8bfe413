import { keepPreviousData, useQuery, type UseQueryOptions } from '@tanstack/react-query'

import { PolylineUtils } from '@quillon/geometry/PolylineUtils'
import type { ShapeStop } from '@quillon/gtfs-client/records'

import { snapStops } from './snapStops'

export const SnappedStopsQueryKey = 'snappedStops'

type Input = {
  stops: readonly ShapeStop[]
  /** Encoded. */
  polylines: readonly string[]
  /** Whether the last stops stay while the next are worked out. */
  keepPreviousData?: boolean
}
type Options = Omit<UseQueryOptions<readonly ShapeStop[]>, 'queryKey' | 'queryFn'>

/** The stops on the nearest of their lines. It takes a while, so it is done once for each list. */
export const useSnappedStops = (
  { stops, polylines, keepPreviousData: isPreviousKept = true }: Input,
  { enabled = true, ...options }: Options = {},
) =>
  useQuery({
    queryKey: [SnappedStopsQueryKey, stops, ...polylines],
    queryFn: () =>
      stops.length === 0 || polylines.length === 0
        ? []
        : snapStops(
            stops,
            polylines.map((polyline) => PolylineUtils.decodePolyline(polyline)),
          ),
    enabled,
    subscribed: enabled !== false,
    placeholderData: isPreviousKept ? keepPreviousData : undefined,
    ...options,
  })
