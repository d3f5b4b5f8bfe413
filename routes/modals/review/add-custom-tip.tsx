import { AddCustomTipRoute } from '@/app-core/routing/tripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(AddCustomTipRoute, 'AddCustomTipScreen')
