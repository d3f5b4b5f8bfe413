import { HostSelectRoute } from '@/app-core/routing/developerRoutes'
import { HostSelectScreen } from '@/app-screens/dev'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(HostSelectRoute, HostSelectScreen)
