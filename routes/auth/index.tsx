import { AuthRoute } from '@/app-core/routing/signInRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AuthRoute, upcomingScreen(AuthRoute))
