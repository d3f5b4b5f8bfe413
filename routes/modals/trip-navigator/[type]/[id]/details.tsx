import { TripNavigatorDetailsRoute } from '@/app-core/routing/mapRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(TripNavigatorDetailsRoute, 'TripNavigatorDetailsScreen')
