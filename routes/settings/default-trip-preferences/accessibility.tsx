import { DefaultAccessibilityOptionsRoute } from '@/app-core/routing/accountRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(DefaultAccessibilityOptionsRoute, 'DefaultAccessibilityOptionsScreen')
