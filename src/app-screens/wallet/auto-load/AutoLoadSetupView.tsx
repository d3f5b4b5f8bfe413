/*
 * Collects the trigger, the amount, the card and the rider's consent for automatic top-ups. The
 * two BalanceInputs report minor units into state here; a press runs everything through
 * validateAutoLoad, keeps what it found, and then either scrolls up to the summary or hands the
 * values to onEnable. Errors are worked out on a press and not while the rider edits, though the
 * card's field drops its message once a card is there.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { AutoTopUpSettings } from '@quillon/api-client/client/walletAutoTopUp'
import type { WalletClientSafe } from '@quillon/api-client/vocabulary/paymentProvider'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodField, usePaymentChoice } from '@/app-screens/payments'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { Button } from '@/design-system/buttons/Button'
import { ErrorSummary } from '@/design-system/forms/ErrorSummary'
import { column } from '@/design-system/layout/column'
import { ListItemCheckbox } from '@/design-system/rows/ListItemCheckbox'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { BalanceInput } from '../amount/BalanceInput'
import { validateAutoLoad, type AutoLoadErrors } from '../rules/validateAutoLoad'

/**
 * Without keys it counts as nothing found, so no message shows before the first press.
 */
const noErrors: AutoLoadErrors = {}

type Props = {
  settings: WalletClientSafe
  paymentMethodId?: string
  isEnabling: boolean
  /** To the summary of what is wrong. */
  scrollToTop: () => void
  /**
   * The form hands over all the settings but createdInterface, which its type leaves out.
   */
  onEnable: (settings: Omit<AutoTopUpSettings, 'createdInterface'>) => void
}

export const AutoLoadSetupView = observer(function AutoLoadSetupView({
  settings: { minTopUp, maxBalance, defaultAutoTopUpTriggerAmount },
  paymentMethodId,
  isEnabling,
  scrollToTop,
  onEnable,
}: Props) {
  const texts = st.screens.setupAutoLoad
  const { currency, name: organizationName } = AuthenticatorHelper.getOrganization()
  // Taken at mount only, so settings that arrive anew don't overwrite what the rider has typed.
  // Without a default it is 0, which validateAutoLoad refuses, so the rider has to enter a
  // trigger.
  const [triggerAmount, setTriggerAmount] = useState(defaultAutoTopUpTriggerAmount ?? 0)
  // Begins at the smallest amount allowed. Without a minimum that is 0, which a press refuses as
  // well.
  const [amount, setAmount] = useState(minTopUp ?? 0)
  const [hasRiderAgreed, setAgreed] = useState(false)
  // attempts is the key of the summary: each press mounts a new one, even when the same errors
  // come back. Both sit in one state so that they change together.
  const [{ attempts, errors }, setRefusal] = useState({ attempts: 0, errors: noErrors })
  const choice = usePaymentChoice({
    chosenId: paymentMethodId,
    // A function rather than a value, so the default can be read from the store when the hook asks
    // for it.
    getDefaultId: () => PaymentMethodStore.defaultStripePaymentMethodId,
    providers: ['stripe'],
    path: '/payments/wallet/auto-load',
  })
  const cardId = choice.method?.id

  function press() {
    const found = validateAutoLoad(
      amount,
      triggerAmount,
      hasRiderAgreed,
      cardId,
      minTopUp,
      maxBalance,
      currency,
    )
    // Set when nothing is wrong too, which clears the messages of an earlier press.
    setRefusal({ attempts: attempts + 1, errors: found })
    if (Object.keys(found).length) return scrollToTop()
    // A missing card is already among the errors and has returned above; this check tells
    // TypeScript that cardId is a string.
    if (cardId) onEnable({ paymentMethodId: cardId, amount, triggerAmount, hasRiderAgreed })
  }

  return (
    <View style={styles.form}>
      <ErrorSummary
        key={attempts}
        fields={[
          { key: 'trigger', label: texts.trigger() },
          { key: 'topup', label: texts.topUpAmount() },
          { key: 'paymentMethod', label: texts.paymentMethod() },
          { key: 'agree', label: texts.acceptTerms() },
        ]}
        errors={Object.fromEntries(
          Object.entries(errors).map(([key, message]) => [key, { message }]),
        )}
      />
      <BalanceInput
        label={texts.trigger()}
        currency={currency}
        initialValue={triggerAmount}
        onChange={setTriggerAmount}
        error={errors.trigger}
        shouldAnnounceError={false}
      />
      <BalanceInput
        label={texts.topUpAmount()}
        currency={currency}
        initialValue={amount}
        onChange={setAmount}
        error={errors.topup}
        shouldAnnounceError={false}
      />
      <PaymentMethodField
        label={texts.paymentMethod()}
        choice={choice}
        error={cardId ? undefined : errors.paymentMethod}
      />
      <ListItemCheckbox
        title={texts.acceptTerms()}
        selected={hasRiderAgreed}
        onChange={setAgreed}
        error={errors.agree}
        listItemStyle={styles.terms}
      />
      <Text variant="bodySmall" color="contentSecondary">
        {texts.terms({ organizationName })}
      </Text>
      <Button text={texts.enableAutoLoad()} isLoading={isEnabling} onPress={press} />
    </View>
  )
})

const styles = StyleSheet.create({
  form: { ...column, gap: 24, paddingTop: 8, paddingBottom: 8 },
  terms: { borderRadius: 12, backgroundColor: ThemeColors.backgroundPrimary },
})
