import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { Time } from '@quillon/time/Time'

import { routeTo } from '@/app-core/routing/navigation'
import { TripType, type BookedTripType } from '@/app-core/routing/tripVocabulary'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { routeToStartPlanTrip } from '@/app-screens/plan-trip/stores/routeToStartPlanTrip'
import { Button } from '@/design-system/buttons/Button'
import { st } from '@/locales'

import { buildSimilarTrip } from '../rules/similarTrip'

type Props = {
  journey: TimelineJourney
  type: BookedTripType
  id: string
  hasRelatedTrip: boolean
  canCancel: boolean
}

const repeatingFlags = [FeatureFlag.RecurringTrips, FeatureFlag.RecurringTripsInRider]

/** What riders do with a booked trip: the same again, back, every week, or not at all. */
export const TripActions = observer(function TripActions({
  journey,
  type,
  id,
  hasRelatedTrip,
  canCancel,
}: Props) {
  const canRepeat =
    type === TripType.Request &&
    journey.riderId === AuthenticatorHelper.userId &&
    repeatingFlags.every((flag) => AuthenticatorHelper.hasFeatureFlag(flag))
  const book = (isReturn: boolean) =>
    routeToStartPlanTrip(buildSimilarTrip(journey, isReturn, Time.getNowTs()), isReturn)

  return (
    <View style={styles.actions}>
      <Button text={st.screens.returnTrip.bookReturn()} onPress={() => book(true)} />
      <Button
        text={st.screens.myTrips.bookTripAgain()}
        variant="secondary"
        onPress={() => book(false)}
      />
      {canRepeat && (
        <Button
          text={st.screens.returnTrip.bookRecurring()}
          variant="secondary"
          onPress={() => routeTo('CreateRecurringTrip', { params: { type, id } })}
        />
      )}
      {canCancel && (
        <Button
          text={st.screens.journey.cancelButtonText()}
          variant="secondaryDanger"
          onPress={() => routeTo('CancelTripModal', { params: { type, id, hasRelatedTrip } })}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({ actions: { gap: 12, marginTop: 8 } })
