import { TripHistoryReportRoute } from '@/app-core/routing/tripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(TripHistoryReportRoute, 'TripHistoryReportScreen', {
  feature: 'riderTripsReportGeneration',
})
