import { SelectOrganizationRoute } from '@/app-core/routing/signInRoutes'
import { SelectOrganizationScreen } from '@/app-screens/select-organization'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(SelectOrganizationRoute, SelectOrganizationScreen)
