/*
 * Takes an amount and a card and pays the amount into the wallet. BalanceInput feeds the amount
 * into state here; a press checks it with validate against the balance and the settings, and only
 * if nothing is wrong starts the action. useWalletChange then refreshes the stores, confirms and
 * leads to the wallet. Messages are renewed on a press, not while the rider types.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { WalletClientSafe } from '@quillon/api-client/vocabulary/paymentProvider'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodField, usePaymentChoice } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { addWalletBalance } from '@/app-screens/payments/stores/walletChanges'
import { Button } from '@/design-system/buttons/Button'
import { column } from '@/design-system/layout/column'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { BalanceInput } from '../amount/BalanceInput'
import { getPresets, validate, type TopUpErrors } from '../rules/validateTopUp'
import { useWalletChange } from '../useWalletChange'

type Props = { settings: WalletClientSafe; paymentMethodId?: string }

export const TopUpForm = observer(function TopUpForm({ settings, paymentMethodId }: Props) {
  const texts = st.screens.addBalance
  const { currency } = AuthenticatorHelper.getOrganization()
  // Without a wallet it counts as 0. Once the store has the payment, this already includes topUp,
  // and the sum below would count it twice: 2000 + 1000 would read 4000 instead of 3000. That line
  // is therefore hidden while the action is busy.
  const balance = PaymentMethodStore.getWallet()?.balance ?? 0
  // Has to match the initialValue given to BalanceInput, which doesn't report the amount it starts
  // with.
  const [topUp, setTopUp] = useState(0)
  const [errors, setErrors] = useState<TopUpErrors>({})
  const choice = usePaymentChoice({
    chosenId: paymentMethodId,
    getDefaultId: () => PaymentMethodStore.defaultStripePaymentMethodId,
    providers: ['stripe'],
    path: '/payments/wallet/add',
  })
  const { isBusy, run: add } = useWalletChange('top up the wallet', {
    // The card comes as an argument, while topUp is the amount held by the render that made this
    // function.
    act: (cardId: string) => addWalletBalance(AuthenticatorHelper.getRider().id, topUp, cardId),
    confirmation: st.common.success(),
    failure: 'Error while adding wallet balance',
  })

  function press() {
    const found = validate(balance, topUp, choice.method?.id, settings, currency)
    // Stored even when empty, so the messages of an earlier press go before the payment starts.
    setErrors(found)
    // validate reports a missing card too; asking for choice.method again lets TypeScript accept
    // its id.
    if (choice.method && !Object.keys(found).length) add(choice.method.id)
  }

  return (
    <View style={styles.form}>
      <BalanceInput
        label={st.screens.viewWallet.addBalance()}
        hideLabel
        variant="large"
        currency={currency}
        initialValue={0}
        presets={getPresets(settings, currency)}
        onChange={setTopUp}
        error={errors.topUp}
      />
      <PaymentMethodField
        label={texts.paymentMethod()}
        choice={choice}
        error={choice.method ? undefined : errors.paymentMethod}
      />
      <Button
        text={texts.addButton({ amount: CurrencyHelper.format(topUp, currency) })}
        isLoading={isBusy}
        onPress={press}
      />
      {!isBusy && (
        <Text color="contentSecondary" textCenter>
          {texts.newBalance({ newBalance: CurrencyHelper.format(balance + topUp, currency) })}
        </Text>
      )}
    </View>
  )
})

const styles = StyleSheet.create({ form: { ...column, gap: 24, paddingBottom: 8 } })
