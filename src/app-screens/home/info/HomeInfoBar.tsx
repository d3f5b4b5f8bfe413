import { useIsFocused } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { RequestStatus } from '@quillon/domain-logic/request'

import { ApiStore } from '@/app-core/connectivity/ApiStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { useLostCharges } from '@/app-screens/payments/queries/useLostCharges'
import { TipHelper } from '@/app-screens/review/rules/TipHelper'

import { BrandInfoBar } from './BrandInfoBar'
import { CompletedRequestInfoBar } from './CompletedRequestInfoBar'

/** What home tells a rider who has no trip under way. */
export const HomeInfoBar = observer(function HomeInfoBar() {
  useLostCharges(useIsFocused())
  const { lastCompletedRequest: last } = RequestStore
  const isDisabled = !ApiStore.connected
  const awaitsReview =
    last?.shouldRiderReview && last.status === RequestStatus.Completed && TipHelper.isOwnRide(last)
  return (
    <View pointerEvents="box-none" style={styles.column}>
      {awaitsReview ? (
        <CompletedRequestInfoBar key={last.id} completedRequest={last} isDisabled={isDisabled} />
      ) : (
        <BrandInfoBar isDisabled={isDisabled} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({ column: { marginBottom: 12 } })
