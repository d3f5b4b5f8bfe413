import { AnnouncementsListModalRoute } from '@/app-core/routing/accountRoutes'
import { upcomingScreen } from '@/app-start/UpcomingScreen'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(
  AnnouncementsListModalRoute,
  upcomingScreen(AnnouncementsListModalRoute),
  { name: 'announcements-list-modal', props: { asModal: true } },
)
