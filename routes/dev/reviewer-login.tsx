import { ReviewerLoginRoute } from '@/app-core/routing/developerRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(ReviewerLoginRoute, upcomingScreen(ReviewerLoginRoute))
