import { observer } from 'mobx-react-lite'

import { routeTo } from '@/app-core/routing/navigation'
import { JourneyStore } from '@/app-screens/plan-trip/stores/JourneyStore'
import { RequestStore } from '@/app-screens/plan-trip/stores/RequestStore'
import { st } from '@/locales'

import { HomeRoundButton } from './HomeRoundButton'
import { MapLayoutHeaderContainer } from './MapLayoutHeaderContainer'

/** Below the bar that tells of the trip under way. */
const belowTrip = 10

/** What stands over the home map's top edge: the way to the rider's account and trips. */
export const HeaderActions = observer(function HeaderActions() {
  const isUnderWay = Boolean(RequestStore.activeRequest ?? JourneyStore.activeJourney)
  return (
    <MapLayoutHeaderContainer
      topPadding={isUnderWay ? belowTrip : undefined}
      right={
        <HomeRoundButton
          icon="calendar-alt"
          label={st.screens.myTrips.title()}
          testID="homeMyTripsButton"
          showDot={RequestStore.hasScheduledRequests}
          onPress={() => routeTo('MyTripsListModal', { params: {} })}
        />
      }
    >
      <HomeRoundButton
        icon="user"
        label={st.screens.account.buttonLabel()}
        testID="homeUserButton"
        onPress={() => routeTo('Menu')}
      />
    </MapLayoutHeaderContainer>
  )
})
