import { MyTripsListModalRoute } from '@/app-core/routing/tripRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(MyTripsListModalRoute, 'MyTripsListScreen', {
  name: 'my-trips-list-modal',
  props: { asModal: true },
})
