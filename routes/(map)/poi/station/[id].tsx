import { PointOfInterestStationRoute } from '@/app-core/routing/mapRoutes'
import { PointOfInterestStationScreen } from '@/app-screens/poi'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(PointOfInterestStationRoute, PointOfInterestStationScreen)
