import { TicketPurchaseRoute } from '@/app-core/routing/paymentRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(TicketPurchaseRoute, 'TicketPurchaseScreen')
