import { router } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { z } from 'zod'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { addParameters } from '@/app-core/routing/addresses'
import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import type { SelectPaymentMethodParamSchema } from '@/app-core/routing/paymentRoutes'
import { PlanTripStore } from '@/app-screens/plan-trip/stores/PlanTripStore'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { st } from '@/locales'

import { PaymentMethodsView } from './PaymentMethodsView'
import type { PaymentMethodType } from '../rules/buildPaymentMethodList'
import { RiderPaymentMethodHelper, type PaymentChoice } from '../rules/RiderPaymentMethodHelper'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

const texts = st.screens.selectPaymentMethod

/** What a caller names, and the kind of row that it allows. */
const kindOfProvider: Partial<Record<string, PaymentMethodType>> = {
  stripe: 'card',
  gopass: 'card',
  nimoca: 'card',
  wallet: 'wallet',
}

function getAllowedKinds(cash: boolean, providers?: readonly string[]): PaymentMethodType[] {
  const kinds = providers?.flatMap((provider) => kindOfProvider[provider] ?? []) ?? [
    'card' as const,
  ]
  return cash ? [...kinds, 'cash'] : kinds
}

/** Lets a rider choose how to pay, and hands the choice to the screen that asked. */
export const SelectPaymentMethodScreen = observer(function SelectPaymentMethodScreen({
  redirect,
  paymentMethodId,
  paymentMethodTypeId,
  cash,
  providers,
}: z.output<typeof SelectPaymentMethodParamSchema>) {
  const { bottom } = useSafeAreaInsetsWithDefault()
  // A choice rewrites the parameters, and must not lose the way back.
  const [firstRedirect] = useState(redirect)
  const isGiven = paymentMethodId || paymentMethodTypeId
  const chosen = isGiven ? { paymentMethodId, paymentMethodTypeId } : PlanTripStore.getParams()
  const selected = RiderPaymentMethodHelper.getCurrentPaymentMethod(
    chosen?.paymentMethodId,
    chosen?.paymentMethodTypeId,
  )

  function confirm() {
    AnalyticsHelper.track(EventName.RideOptionsEventPaymentConfirm, {
      paymentType: describe(selected),
    })
    const target = firstRedirect ?? redirect
    if (!target) return routeBack()
    const type = PaymentMethodTypeStore.getPaymentMethodType(chosen?.paymentMethodId)
    routeDismiss(
      addParameters(
        target,
        type
          ? { paymentMethodTypeId: type.id }
          : {
              paymentMethodId: chosen?.paymentMethodId,
              paymentMethodTypeId: chosen?.paymentMethodTypeId,
            },
      ),
    )
  }

  return (
    <View style={styles.screen}>
      <PaymentMethodsView
        title={texts.title()}
        isDismissible
        showCloseButton
        enableDescriptions
        enableAddPaymentMethod
        allowedPaymentMethods={getAllowedKinds(cash, providers)}
        allowedPaymentMethodProviders={providers?.filter((provider) => provider !== 'default')}
        selectedPaymentMethod={selected}
        onSelectPaymentMethod={({ paymentMethod }) => choose(paymentMethod)}
        onPaymentMethodAdded={choose}
      />
      <ButtonWrapper styles={{ paddingBottom: bottom }}>
        <Button text={texts.confirm()} onPress={confirm} />
      </ButtonWrapper>
    </View>
  )
})

/** The choice lives in the route's parameters, where one that is added on the way arrives as well. */
const choose = (choice: { id: string; paymentMethodTypeId?: string | null }) =>
  router.setParams({
    paymentMethodId: choice.id || undefined,
    paymentMethodTypeId: choice.paymentMethodTypeId || undefined,
  })

function describe(choice: PaymentChoice): string {
  if ('brand' in choice) return choice.brand
  return choice.paymentProvider?.type ?? 'Unknown'
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
