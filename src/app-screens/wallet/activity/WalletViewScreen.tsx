/*
 * Draws the wallet's summary above the list of its transactions. Two loads feed it: the payment
 * data, which the header waits for, and the activity, which fills the rows. Until both are there
 * the list stays empty, and its empty slot shows the state of the payment data first and of the
 * activity after that.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

import type { WalletTransaction } from '@quillon/api-client/records/wallet'

import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { useWallet } from './useWallet'
import { WalletOverview } from './WalletOverview'
import { WalletTransactionEntry } from './WalletTransactionEntry'

/**
 * One array for all renders, so the list isn't handed new data each time there is nothing to show.
 */
const noRows: readonly WalletTransaction[] = []

/** What is in the rider's wallet, what came in and went out, and how to pay in. */
export const WalletViewScreen = observer(function WalletViewScreen() {
  const { query, activity, isLoading } = useWallet()
  // Transactions that are already there still wait for the payment data, so rows don't stand under
  // a missing header.
  const rows = (query.data && activity.data) ?? noRows
  const { walletPaymentMethodType } = PaymentMethodTypeStore
  return (
    <LargeTitleScrollFlatList
      title={walletPaymentMethodType?.name || st.screens.viewWallet.title()}
      isDismissible
      isLoading={isLoading && rows.length > 0}
      largeTitleStyle={styles.inset}
      ListHeaderComponent={
        query.data && <WalletOverview hasActivity={rows.length > 0 || !activity.data} />
      }
      ListEmptyComponent={<LoadedContent<unknown> query={query.data ? activity : query} />}
      data={rows}
      // Rows have no ids, and the newest stand first.
      keyExtractor={(_row, index) => String(rows.length - index)}
      renderItem={({ item }) => <WalletTransactionEntry transaction={item} />}
    />
  )
})

const styles = StyleSheet.create({ inset: { paddingHorizontal: 16 } })
