import { AuthVerifyRoute } from '@/app-core/routing/signInRoutes'
import { VerifyStep } from '@/app-screens/auth'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AuthVerifyRoute, VerifyStep)
