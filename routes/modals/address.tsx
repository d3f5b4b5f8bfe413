import { AddressModalRoute } from '@/app-core/routing/sharedModalRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(AddressModalRoute, 'AddressModalScreen')
