import { WebviewRoute } from '@/app-core/routing/sharedModalRoutes'
import { WebviewScreen } from '@/design-system/headers/WebviewScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(WebviewRoute, WebviewScreen)
