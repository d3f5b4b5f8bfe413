import { AuthRoute } from '@/app-core/routing/signInRoutes'
import { AuthScreen } from '@/app-screens/auth'
import { routeScreen } from '@/design-system/screen/routeScreen'

// The layout reads the parameters, and finds the organisation without them as well.
export default routeScreen({ ...AuthRoute, schema: undefined }, AuthScreen)
