import { TripHistoryReportPreviewRoute } from '@/app-core/routing/tripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(TripHistoryReportPreviewRoute, 'TripHistoryReportPreviewScreen', {
  feature: 'riderTripsReportGeneration',
})
