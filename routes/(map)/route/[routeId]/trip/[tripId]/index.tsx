import { RouteTripRoute } from '@/app-core/routing/mapRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(RouteTripRoute, upcomingScreen(RouteTripRoute))
