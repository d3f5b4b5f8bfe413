import { AuthPhoneNumberRoute } from '@/app-core/routing/signInRoutes'
import { PhoneNumberScreen } from '@/app-screens/auth'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AuthPhoneNumberRoute, PhoneNumberScreen)
