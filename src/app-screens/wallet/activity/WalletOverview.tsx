import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { Time } from '@quillon/time/Time'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { FocusPreservedButton } from '@/design-system/buttons/FocusPreservedButton'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { AutoLoadView } from './AutoLoadView'
import { getPendingAmount } from '../rules/getPendingAmount'
import { getWalletSettings } from '../rules/getWalletSettings'

/** The balance, and what the rider can do about it. */
export const WalletOverview = observer(function WalletOverview({
  hasActivity,
}: {
  hasActivity: boolean
}) {
  const texts = st.screens.viewWallet
  const currency = AuthenticatorHelper.organization?.currency ?? Currency.CAD
  const wallet = PaymentMethodStore.getWallet()
  const pending = getPendingAmount(PaymentMethodStore.walletTransactions, Time.getNowTs())
  return (
    <View style={styles.content}>
      <View style={styles.balance}>
        <Text variant="bodyMedium" color="contentSecondary">
          {texts.balance()}
        </Text>
        <Text variant="headingXLarge" textCenter>
          {CurrencyHelper.format(wallet?.balance ?? 0, currency)}
        </Text>
        {PaymentMethodStore.areTransactionsLoaded && (
          <Text variant="bodyMedium" color="contentSecondary">
            {texts.pending({ amount: CurrencyHelper.format(pending, currency) })}
          </Text>
        )}
      </View>
      {getWalletSettings()?.canTopUpFromRider && (
        <>
          <FocusPreservedButton
            id="add-balance"
            text={texts.addBalance()}
            onPress={() => routeTo('WalletAdd')}
          />
          {wallet && <AutoLoadView autoTopUp={wallet.walletAutoTopUp} currency={currency} />}
        </>
      )}
      {hasActivity && <SectionHeading style={styles.activity}>{texts.activity()}</SectionHeading>}
    </View>
  )
})

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16 },
  balance: { alignItems: 'center', gap: 4, paddingVertical: 24 },
  activity: { marginTop: 8, marginBottom: 8 },
})
