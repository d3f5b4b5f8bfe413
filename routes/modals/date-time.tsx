import { DateTimeModalRoute } from '@/app-core/routing/sharedModalRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(DateTimeModalRoute, upcomingScreen(DateTimeModalRoute))
