export {
  ShareLiveLocationModalRoute,
  ShareLiveLocationParamSchema,
} from '@/app-core/routing/mapRoutes'
export { LocationRequestModalWatcher } from './LocationRequestModalWatcher'
export { ShareLiveLocationScreen } from './ShareLiveLocationScreen'
