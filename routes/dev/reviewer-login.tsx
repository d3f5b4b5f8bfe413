import { ReviewerLoginRoute } from '@/app-core/routing/developerRoutes'
import { ReviewerLoginScreen } from '@/app-screens/dev'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(ReviewerLoginRoute, ReviewerLoginScreen)
