import { HomeRoute } from '@/app-core/routing/mapRoutes'
import { HomeScreen } from '@/app-screens/home'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(HomeRoute, HomeScreen)
