import { router } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

import { PlanTripStore } from '@/app-screens/plan-trip/stores/PlanTripStore'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { st } from '@/locales'

import { PaymentMethodsView } from './PaymentMethodsView'
import {
  buildPaymentMethodList,
  type PaymentMethodListOptions,
} from '../rules/buildPaymentMethodList'
import { RiderPaymentMethodHelper, type PaymentChoice } from '../rules/RiderPaymentMethodHelper'
import { isPaymentAwaited, isPaymentKnown } from '../stores/paymentReadings'

/** A type that needs no saved method stands in the first, once it is pressed. */
type Ids = { paymentMethodId?: string; paymentMethodTypeId?: string }

type Props = PaymentMethodListOptions & {
  /** What the screen's route names: the caller's choice, then whatever the rider presses. */
  given: Ids
  enableTicketsNavigation?: boolean
  /** Gets the choice that shows, and the ids by which it was found: none for the rider's default. */
  onConfirm: (selected: PaymentChoice, ids: Ids) => void
}

const texts = st.screens.selectPaymentMethod

/** A screen with ways to pay, of which one counts once the rider confirms it. */
export const PaymentMethodPicker = observer(function PaymentMethodPicker({
  given,
  onConfirm,
  ...list
}: Props) {
  const isGiven = given.paymentMethodId || given.paymentMethodTypeId
  const ids = (isGiven ? given : PlanTripStore.getParams()) ?? {}
  const selected = RiderPaymentMethodHelper.getCurrentPaymentMethod(
    ids.paymentMethodId,
    ids.paymentMethodTypeId,
  )
  // Only what the rider sees can be confirmed.
  const isShown =
    !isPaymentAwaited() &&
    (isPaymentKnown() ||
      buildPaymentMethodList(list).some(({ paymentMethod }) => paymentMethod.id === selected.id))
  return (
    <PaymentMethodsView
      {...list}
      isPartUseful
      title={texts.title()}
      isDismissible
      showCloseButton
      enableDescriptions
      enableAddPaymentMethod
      selectedPaymentMethod={selected}
      onSelectPaymentMethod={({ paymentMethod }) => press(paymentMethod)}
      onPaymentMethodAdded={press}
      contentContainerStyle={styles.content}
      footer={
        <ButtonWrapper>
          <Button
            text={texts.confirm()}
            isDisabled={!isShown}
            onPress={() => onConfirm(selected, ids)}
          />
        </ButtonWrapper>
      }
    />
  )
})

/** The choice lives in the route's parameters, where one that is added on the way arrives as well. */
const press = (choice: { id: string; paymentMethodTypeId?: string | null }) =>
  router.setParams({
    paymentMethodId: choice.id || undefined,
    paymentMethodTypeId: choice.paymentMethodTypeId || undefined,
  })

const styles = StyleSheet.create({ content: { paddingBottom: 16 } })
