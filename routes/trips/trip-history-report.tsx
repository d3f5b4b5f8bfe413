import { TripHistoryReportRoute } from '@/app-core/routing/tripRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(TripHistoryReportRoute, upcomingScreen(TripHistoryReportRoute), {
  asModal: false,
  feature: 'riderTripsReportGeneration',
})
