import { AuthRoute } from '@/app-core/routing/signInRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

// The layout reads the parameters, and finds the organisation without them as well.
export default lateScreen({ ...AuthRoute, schema: undefined }, 'AuthScreen')
