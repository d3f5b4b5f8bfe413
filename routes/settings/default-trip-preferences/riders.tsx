import { DefaultRiderOptionsRoute } from '@/app-core/routing/accountRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(DefaultRiderOptionsRoute, 'DefaultRiderOptionsScreen')
