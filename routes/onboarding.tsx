import { OnboardingRoute } from '@/app-core/routing/signInRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(OnboardingRoute, 'OnboardingScreen')
