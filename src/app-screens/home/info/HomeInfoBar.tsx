import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { RequestStatus } from '@quillon/domain-logic/request'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { TipHelper } from '@/app-screens/review/rules/TipHelper'

import { BrandInfoBar } from './BrandInfoBar'
import { CompletedRequestInfoBar } from './CompletedRequestInfoBar'
import { MissingRidesBar } from './MissingRidesBar'

/** Where a trip could be due of which nobody knows. */
function findMissingTrips() {
  const isAsked = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)
  const readings = [RequestStore.refreshData, ...(isAsked ? [JourneyStore.refreshJourneyData] : [])]
  return readings.filter(({ isAnswered, isAwaited }) => !isAnswered && !isAwaited)
}

/** What home tells a rider who has no trip under way. */
export const HomeInfoBar = observer(function HomeInfoBar() {
  const { lastCompletedRequest: last } = RequestStore
  const isDisabled = !ApiStore.connected
  const missing = findMissingTrips()
  const awaitsReview =
    last?.shouldRiderReview && last.status === RequestStatus.Completed && TipHelper.isOwnRide(last)
  return (
    <View pointerEvents="box-none" style={styles.column}>
      {missing.length > 0 ? (
        <MissingRidesBar readings={missing} />
      ) : awaitsReview ? (
        <CompletedRequestInfoBar key={last.id} completedRequest={last} isDisabled={isDisabled} />
      ) : (
        <BrandInfoBar isDisabled={isDisabled} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({ column: { marginBottom: 12 } })
