import { observer } from 'mobx-react-lite'

import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { latePart } from '@/app-screens/lateScreen'

const HomeInfoBar = latePart('HomeInfoBar')

/** A trip under way leaves no room for other news. */
export const InfoBarController = observer(function InfoBarController() {
  const isUnderWay = RequestStore.activeRequest ?? JourneyStore.activeJourney
  return RequestStore.refreshData.isAwaited || isUnderWay ? null : <HomeInfoBar />
})
