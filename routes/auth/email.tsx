import { AuthEmailRoute } from '@/app-core/routing/signInRoutes'
import { EmailScreen } from '@/app-screens/auth'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AuthEmailRoute, EmailScreen)
