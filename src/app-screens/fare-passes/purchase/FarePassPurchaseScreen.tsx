import { StyleSheet, View } from 'react-native'

import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodField, usePaymentChoice, usePaymentData } from '@/app-screens/payments'
import { getShortPaymentMethodName } from '@/app-screens/payments/rules/paymentMethodName'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { useBuyFarePass } from './useBuyFarePass'
import { PurchaseableFarePass } from '../card/PurchaseableFarePass'
import { useGetFarePass } from '../queries/farePasses'

type Props = { farePassId: string; paymentMethodId?: string }

/** Shows what a pass costs and what pays for it, and buys it. */
export function FarePassPurchaseScreen({ farePassId, paymentMethodId }: Props) {
  const texts = st.screens.purchaseFarePass
  const query = useGetFarePass(farePassId)
  const farePass = query.data
  const payments = usePaymentData()
  const choice = usePaymentChoice({
    chosenId: paymentMethodId,
    getDefaultId: () =>
      PaymentMethodStore.defaultStripePaymentMethodId ??
      AuthenticatorHelper.rider?.defaultPaymentMethodId,
    providers: ['stripe'],
    path: '/payments/fare-passes/purchase',
    params: { farePassId },
  })
  const { isBusy, run: buy } = useBuyFarePass(farePassId)
  const { method } = choice

  return (
    <LargeTitleScrollView
      title={texts.title()}
      isDismissible
      footer={
        <ButtonWrapper>
          <Button
            text={texts.pay({
              amount: farePass ? CurrencyHelper.format(farePass.cost, farePass.currency) : '',
            })}
            isDisabled={!farePass || !method || !payments.query.data}
            isLoading={isBusy}
            onPress={() => farePass && method && buy({ method, farePass })}
          />
        </ButtonWrapper>
      }
    >
      <LoadedContent query={query}>
        {(pass) => (
          <View style={styles.content}>
            <PurchaseableFarePass farePass={pass} />
            <LoadedContent query={payments.query}>
              {() => (
                <PaymentMethodField
                  label={texts.purchaseMethod()}
                  choice={choice}
                  describe={(chosen) =>
                    texts.paymentMethodButtonText({
                      paymentMethodName: getShortPaymentMethodName(chosen),
                    })
                  }
                />
              )}
            </LoadedContent>
          </View>
        )}
      </LoadedContent>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { ...column, gap: 24, paddingBottom: 24 },
})
