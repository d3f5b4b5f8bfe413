import { RouteLines } from '../route-shapes/RouteLines'
import { useRouteShapeList } from '../route-shapes/useRouteShapeList'

/** The lines of all buses and trains. They are taken away while they are asked for anew. */
export function RouteShapes() {
  const { data: shapes, isFetching } = useRouteShapeList({ enabled: true })
  if (isFetching) return null
  return shapes?.map(({ routeId, route, color, polylines }) => (
    <RouteLines
      key={`routeShape-${routeId}`}
      routeId={route.routeId}
      routeColor={color}
      polylines={polylines}
    />
  ))
}
