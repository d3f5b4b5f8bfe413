import { TicketListRoute } from '@/app-core/routing/paymentRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(TicketListRoute, 'TicketListScreen')
