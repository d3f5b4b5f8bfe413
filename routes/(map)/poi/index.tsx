import { PointOfInterestRoute } from '@/app-core/routing/mapRoutes'
import { PointOfInterestScreen } from '@/app-screens/poi'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(PointOfInterestRoute, PointOfInterestScreen)
