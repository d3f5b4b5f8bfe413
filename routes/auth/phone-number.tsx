import { AuthPhoneNumberRoute } from '@/app-core/routing/signInRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(AuthPhoneNumberRoute, 'PhoneNumberScreen')
