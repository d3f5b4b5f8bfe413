/*
 * Joins the shared address route to its screen through routeScreen and exports the result.
 */
import { AddressModalRoute } from '@/app-core/routing/sharedModalRoutes'
import { AddressModalScreen } from '@/design-system/addresses/AddressModalScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(AddressModalRoute, AddressModalScreen)
