import { PlanTripTimeDstFallbackRoute } from '@/app-core/routing/planTripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(PlanTripTimeDstFallbackRoute, 'PlanTripTimeDstFallbackScreen')
