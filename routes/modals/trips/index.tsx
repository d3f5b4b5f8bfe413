import { MyTripsListModalRoute } from '@/app-core/routing/tripRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(MyTripsListModalRoute, upcomingScreen(MyTripsListModalRoute), {
  name: 'my-trips-list-modal',
  props: { asModal: true },
})
