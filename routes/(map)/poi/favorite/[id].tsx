import { PointOfInterestFavoriteRoute } from '@/app-core/routing/mapRoutes'
import { PointOfInterestFavoriteScreen } from '@/app-screens/poi'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(PointOfInterestFavoriteRoute, PointOfInterestFavoriteScreen)
