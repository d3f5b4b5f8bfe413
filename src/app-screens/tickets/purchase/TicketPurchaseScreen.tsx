import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { serializeNumberMap } from '@/app-core/routing/countMap'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodButton, usePaymentChoice, usePaymentData } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { TicketSummaryRow } from './TicketSummaryRow'
import { useBuyTickets } from './useBuyTickets'
import { withTicketConfiguration, type TicketPurchase } from './withTicketConfiguration'
import { TicketPurchaseOptionsUtils } from '../rules/TicketPurchaseOptionsUtils'
import { TicketSelectHelper } from '../rules/TicketSelectHelper'

const { getOptionFromKey, getTicketPrice } = TicketPurchaseOptionsUtils

function getDefaultMethodId() {
  const method = PaymentMethodStore.defaultPaymentMethod
  const { Stripe, Wallet } = ConnectedAccountType
  return method && [Stripe, Wallet].some((type) => type === method.connectedAccountType)
    ? method.id
    : null
}

/** Shows the chosen tickets with what they cost and what pays for them, and buys them. */
export const TicketPurchaseScreen = withTicketConfiguration(observer(ChosenTickets))

function ChosenTickets({
  ticketConfiguration: config,
  ticketOptionKey,
  expiryOptionKey,
  riderOptions,
  paymentMethodId,
}: TicketPurchase) {
  const { currency } = AuthenticatorHelper.getOrganization()
  const ticketOption = getOptionFromKey(ticketOptionKey, config.ticketOptions)
  const expiryOption = getOptionFromKey(expiryOptionKey, config.expiryOptions)
  const keys = { ticketOptionKey, expiryOptionKey }
  const total = TicketSelectHelper.getTotalCost(config, { ...keys, riderOptionMap: riderOptions })

  const payments = usePaymentData()
  const choice = usePaymentChoice({
    chosenId: paymentMethodId,
    getDefaultId: getDefaultMethodId,
    providers: ['stripe', 'wallet'],
    path: '/payments/tickets/purchase',
    params: { ...keys, riderOptions: serializeNumberMap(riderOptions) },
  })
  const { isBusy, run: buy } = useBuyTickets()

  function pay() {
    if (!choice.method || !ticketOption || !expiryOption) return
    const riders = [...riderOptions].flatMap(([key, count]) => {
      const rider = getOptionFromKey(key, config.riderOptions)
      return rider ? Array.from({ length: count }, () => rider) : []
    })
    buy({ paymentMethodId: choice.method.id, ticketOption, expiryOption, riders })
  }

  return (
    <LargeTitleScrollView
      title={st.screens.purchaseTickets.title()}
      isDismissible
      footer={
        <ButtonWrapper>
          <Button
            text={st.components.confirmPurchase.pay({
              price: CurrencyHelper.format(total, currency),
            })}
            isDisabled={!payments.query.data}
            isLoading={isBusy}
            onPress={pay}
          />
        </ButtonWrapper>
      }
    >
      <View style={styles.content}>
        <View style={styles.card}>
          {[...riderOptions].map(([key, count]) => (
            <TicketSummaryRow
              key={key}
              names={[
                ticketOption?.name,
                expiryOption?.name,
                getOptionFromKey(key, config.riderOptions)?.name,
              ]}
              count={count}
              cost={CurrencyHelper.format(
                count * (getTicketPrice(config, { ...keys, riderOptionKey: key }) ?? 0),
                currency,
              )}
            />
          ))}
        </View>
        <LoadedContent query={payments.query}>
          {() => <PaymentMethodButton choice={choice} />}
        </LoadedContent>
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { ...column, gap: 24, paddingTop: 8, paddingBottom: 24 },
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: ThemeColors.backgroundPrimary },
})
