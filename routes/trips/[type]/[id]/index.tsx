import { MyTripRoute } from '@/app-core/routing/tripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(MyTripRoute, 'MyTripScreen')
