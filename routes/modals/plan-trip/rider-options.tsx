import { PlanTripRiderOptionsRoute } from '@/app-core/routing/planTripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(PlanTripRiderOptionsRoute, 'PlanTripRiderOptionsScreen')
