import { observer } from 'mobx-react-lite'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { useGetVehicle } from '@/app-screens/booked-trips/queries/useGetVehicle'
import type { OnDemandLeg } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { RequestPaymentMethodHelper } from '@/app-screens/payments/rules/RequestPaymentMethodHelper'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { SegmentDetailRow } from '@/design-system/timeline/SegmentDetailRow'
import { ServiceTimeWindowRow } from '@/design-system/timeline/ServiceTimeWindowRow'
import { st } from '@/locales'

import { describeVehicle } from './describeVehicle'

const texts = st.components.journey

type Props = {
  leg: OnDemandLeg
  fareVisibleToRiders: boolean
  window: { min: number; max: number } | null
  /** The driver's details tell of the vehicle otherwise. */
  showVehicleInformation?: boolean
  style?: StyleProp<ViewStyle>
}

/** When the ride comes, in what, and what it costs. */
export const PickupDetails = observer(function PickupDetails({
  leg,
  fareVisibleToRiders,
  window,
  showVehicleInformation = true,
  style,
}: Props) {
  const fare = fareVisibleToRiders ? describeFare(leg) : ''
  const isShown = Boolean(window || fare)
  const vehicleId = isShown && showVehicleInformation ? leg.vehicleId : null
  const { data: vehicle, isAwaited } = useGetVehicle(vehicleId)
  if (!isShown) return null
  return (
    <View style={[styles.details, style]}>
      {window ? <ServiceTimeWindowRow window={window} translation={texts.pickupWindow} /> : null}
      {vehicle || isAwaited ? (
        <SegmentDetailRow
          icon="shuttle-van"
          message={vehicle ? describeVehicle(vehicle) : ''}
          isLoading={isAwaited}
        />
      ) : null}
      {fare ? <SegmentDetailRow icon="coins" message={fare} /> : null}
    </View>
  )
})

function describeFare({ fare, paymentMethodId }: OnDemandLeg): string {
  const amount = fare?.total ? CurrencyHelper.format(fare.total, fare.currency) : ''
  const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId)
  const paymentMethodName = method ? RequestPaymentMethodHelper.getPaymentMethodName(method) : ''
  return amount && paymentMethodName
    ? texts.fareDetails({ fare: amount, paymentMethodName })
    : amount || paymentMethodName
}

const styles = StyleSheet.create({ details: { gap: 8 } })
