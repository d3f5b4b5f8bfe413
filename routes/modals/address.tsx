import { AddressModalRoute } from '@/app-core/routing/sharedModalRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AddressModalRoute, upcomingScreen(AddressModalRoute))
