import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { WalletClientSafe } from '@quillon/api-client/vocabulary/paymentProvider'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { useSoleAction } from '@/app-core/queries/useSoleAction'
import { routeBack } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodField, usePaymentChoice } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { Button } from '@/design-system/buttons/Button'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { column } from '@/design-system/layout/column'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { BalanceInput } from '../amount/BalanceInput'
import { getPresets, validate, type TopUpErrors } from '../rules/validateTopUp'

type Props = { settings: WalletClientSafe; paymentMethodId?: string }

export const TopUpForm = observer(function TopUpForm({ settings, paymentMethodId }: Props) {
  const texts = st.screens.addBalance
  const { currency } = AuthenticatorHelper.getOrganization()
  const balance = PaymentMethodStore.getWallet()?.balance ?? 0
  const [topUp, setTopUp] = useState(0)
  const [errors, setErrors] = useState<TopUpErrors>({})
  const choice = usePaymentChoice({
    chosenId: paymentMethodId,
    getDefaultId: () => PaymentMethodStore.defaultStripePaymentMethodId,
    providers: ['stripe'],
    path: '/payments/wallet/add',
  })
  const { isBusy, add } = useTopUp()

  function press() {
    const found = validate(balance, topUp, choice.method?.id, settings, currency)
    setErrors(found)
    if (choice.method && !Object.keys(found).length) add({ topUp, cardId: choice.method.id })
  }

  return (
    <View style={styles.form}>
      <BalanceInput
        label={st.screens.viewWallet.addBalance()}
        hideLabel
        variant="large"
        currency={currency}
        initialValue={0}
        presets={getPresets(settings)}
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

function useTopUp() {
  const isOpen = useIsOpen()
  const { isBusy, run } = useSoleAction('top up the wallet', {
    act: ({ topUp, cardId }: { topUp: number; cardId: string }) =>
      PaymentMethodStore.addWalletBalance(AuthenticatorHelper.getRider().id, topUp, cardId),
    async onSuccess() {
      await PaymentMethodStore.fetchPaymentMethods()
      await showConfirmation({ text: st.common.success() })
      if (isOpen()) routeBack()
    },
    onError(error) {
      Logger.error('Error while adding wallet balance', { error })
      ErrorHelper.displayErrorAlert(error)
    },
  })
  return { isBusy, add: run }
}

const styles = StyleSheet.create({ form: { ...column, gap: 24, paddingBottom: 24 } })
