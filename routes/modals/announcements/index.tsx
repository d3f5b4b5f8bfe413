import { AnnouncementsListModalRoute } from '@/app-core/routing/accountRoutes'
import { lateScreen } from '@/app-screens/lateScreen'

export default lateScreen(AnnouncementsListModalRoute, 'AnnouncementsListScreen', {
  name: 'announcements-list-modal',
  props: { asModal: true },
})
