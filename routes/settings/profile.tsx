import { ProfileEditRoute } from '@/app-core/routing/accountRoutes'
import { ProfileEditScreen } from '@/app-screens/profile'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(ProfileEditRoute, ProfileEditScreen)
