import { CreateRecurringTripRoute } from '@/app-core/routing/tripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(CreateRecurringTripRoute, 'CreateRecurringTripScreen')
