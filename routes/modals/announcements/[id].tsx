import { AnnouncementsDetailsRoute } from '@/app-core/routing/accountRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AnnouncementsDetailsRoute, upcomingScreen(AnnouncementsDetailsRoute))
