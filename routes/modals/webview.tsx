import { WebviewRoute } from '@/app-core/routing/sharedModalRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(WebviewRoute, 'WebviewScreen')
