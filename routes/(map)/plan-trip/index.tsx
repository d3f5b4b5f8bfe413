import { PlanTripStartRoute } from '@/app-core/routing/planTripRoutes'
import { PlanTripStartScreen } from '@/app-screens/plan-trip'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(PlanTripStartRoute, PlanTripStartScreen)
