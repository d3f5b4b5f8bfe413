import { DeveloperMenuRoute } from '@/app-core/routing/developerRoutes'
import { DeveloperMenuScreen } from '@/app-screens/dev'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(DeveloperMenuRoute, DeveloperMenuScreen)
