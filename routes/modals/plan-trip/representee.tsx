import { PlanTripRepresenteeRoute } from '@/app-core/routing/planTripRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(PlanTripRepresenteeRoute, upcomingScreen(PlanTripRepresenteeRoute))
