import { TripHistoryReportPreviewRoute } from '@/app-core/routing/tripRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(
  TripHistoryReportPreviewRoute,
  upcomingScreen(TripHistoryReportPreviewRoute),
  { asModal: false, feature: 'riderTripsReportGeneration' },
)
