import { DateTimeModalRoute } from '@/app-core/routing/sharedModalRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(DateTimeModalRoute, 'DateTimeModalScreen')
