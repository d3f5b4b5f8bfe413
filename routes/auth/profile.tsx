import { AuthProfileRoute } from '@/app-core/routing/signInRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(AuthProfileRoute, 'ProfileStep')
