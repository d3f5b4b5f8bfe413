import { HostSelectRoute } from '@/app-core/routing/developerRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(HostSelectRoute, upcomingScreen(HostSelectRoute))
