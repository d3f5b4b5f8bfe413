import { AuthProfileRoute } from '@/app-core/routing/signInRoutes'
import { ProfileStep } from '@/app-screens/profile'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AuthProfileRoute, ProfileStep)
