import {
  ShareLiveLocationModalRoute,
  ShareLiveLocationScreen,
} from '@/app-screens/share-live-location'
import { routeScreen } from '@/design-system/screen/routeScreen'

export default routeScreen(ShareLiveLocationModalRoute, ShareLiveLocationScreen)
