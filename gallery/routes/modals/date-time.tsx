/*
 * Joins the shared date and time route to its screen through routeScreen and exports the result.
 */
import { DateTimeModalRoute } from '@/app-core/routing/sharedModalRoutes'
import { DateTimeModalScreen } from '@/design-system/date-time/DateTimeModalScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(DateTimeModalRoute, DateTimeModalScreen)
