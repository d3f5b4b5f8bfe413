import { router } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { routeDismiss } from '@/app-core/routing/navigation'
import { PaymentMethodsView } from '@/app-screens/payments'
import { RiderPaymentMethodHelper } from '@/app-screens/payments/rules/RiderPaymentMethodHelper'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { st } from '@/locales'

import { useAllowedPaymentMethodTypeIds } from '../queries/useTripPaymentValidation'
import { PlanTripStore } from '../stores/PlanTripStore'

/** What the rider has pressed here; a type that needs no saved method stands in the first. */
type Props = { paymentMethodId?: string; paymentMethodTypeId?: string }

/** Chooses how the planned trip is paid, among what the chosen option takes. */
export const PlanTripPaymentMethodScreen = observer(function PlanTripPaymentMethodScreen(
  pressed: Props,
) {
  const texts = st.screens.selectPaymentMethod
  const { bottom } = useSafeAreaInsetsWithDefault()
  const { tripOption } = PlanTripStore
  const service = tripOption?.estimate?.service
  const allowedTypeIds = useAllowedPaymentMethodTypeIds(tripOption)
  const { paymentMethodId, paymentMethodTypeId } =
    pressed.paymentMethodId || pressed.paymentMethodTypeId
      ? pressed
      : (PlanTripStore.getParams() ?? {})
  const selected = RiderPaymentMethodHelper.getCurrentPaymentMethod(
    paymentMethodId,
    paymentMethodTypeId,
  )

  function confirm() {
    const id = selected.id || undefined
    PlanTripStore.updateParams(
      PaymentMethodTypeStore.getPaymentMethodType(id)
        ? { paymentMethodId: undefined, paymentMethodTypeId: id }
        : { paymentMethodId: id, paymentMethodTypeId: getTypeId(selected) },
    )
    routeDismiss()
  }
  return (
    <View style={styles.screen}>
      <PaymentMethodsView
        title={texts.title()}
        isDismissible
        showCloseButton
        enableAddPaymentMethod
        enableDescriptions
        enableTicketsNavigation
        service={service}
        allowedPaymentMethodTypeIds={service?.serviceEnabledPaymentMethodTypes ?? allowedTypeIds}
        selectedPaymentMethod={selected}
        onSelectPaymentMethod={({ paymentMethod }) => press(paymentMethod)}
        onPaymentMethodAdded={press}
      />
      <ButtonWrapper styles={{ paddingBottom: bottom }}>
        <Button text={texts.confirm()} onPress={confirm} />
      </ButtonWrapper>
    </View>
  )
})

const getTypeId = (choice: object): string | undefined =>
  ('paymentMethodTypeId' in choice && (choice.paymentMethodTypeId as string)) || undefined

/** The trip keeps its payment until the rider confirms another one. */
const press = (choice: { id: string }) =>
  router.setParams({ paymentMethodId: choice.id, paymentMethodTypeId: getTypeId(choice) })

const styles = StyleSheet.create({ screen: { flex: 1 } })
