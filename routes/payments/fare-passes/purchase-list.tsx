import { FarePassPurchaseListRoute } from '@/app-core/routing/paymentRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(FarePassPurchaseListRoute, 'FarePassPurchaseListScreen')
