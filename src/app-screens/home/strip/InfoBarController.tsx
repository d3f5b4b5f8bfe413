import { observer } from 'mobx-react-lite'

import { latePart } from '@/app-screens/lateScreen'
import { JourneyStore } from '@/app-screens/plan-trip/stores/JourneyStore'
import { RequestStore } from '@/app-screens/plan-trip/stores/RequestStore'

const HomeInfoBar = latePart('HomeInfoBar')

/** A trip under way leaves no room for other news. */
export const InfoBarController = observer(function InfoBarController() {
  const isUnderWay = RequestStore.activeRequest ?? JourneyStore.activeJourney
  return RequestStore.isLoaded && !isUnderWay ? <HomeInfoBar /> : null
})
