import { HostSelectRoute } from '@/app-core/routing/developerRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(HostSelectRoute, 'HostSelectScreen')
