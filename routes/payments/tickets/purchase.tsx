import { TicketPurchaseRoute } from '@/app-core/routing/paymentRoutes'
import { withTicketConfiguration } from '@/app-screens/tickets/purchase/withTicketConfiguration'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(
  TicketPurchaseRoute,
  withTicketConfiguration(upcomingScreen(TicketPurchaseRoute)),
)
