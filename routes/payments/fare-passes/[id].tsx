import { FarePassViewRoute } from '@/app-core/routing/paymentRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(FarePassViewRoute, upcomingScreen(FarePassViewRoute))
