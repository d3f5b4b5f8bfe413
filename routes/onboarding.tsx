import { OnboardingRoute } from '@/app-core/routing/signInRoutes'
import { OnboardingScreen } from '@/app-screens/onboarding'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(OnboardingRoute, OnboardingScreen)
