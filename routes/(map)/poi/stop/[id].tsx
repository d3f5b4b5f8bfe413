import { PointOfInterestStopRoute } from '@/app-core/routing/mapRoutes'
import { PointOfInterestStopScreen } from '@/app-screens/poi'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(PointOfInterestStopRoute, PointOfInterestStopScreen)
