import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'

import { PaymentMethodControls } from './PaymentMethodControls'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { usePaymentData } from '../usePaymentData'

type Props = { id: string; title: string; children: (method: PaymentMethod) => ReactNode }

/** One saved method, and the way to remove it. */
export const SavedMethodScreen = observer(function SavedMethodScreen({
  id,
  title,
  children,
}: Props) {
  const { query } = usePaymentData()
  // None once it is removed, while that is confirmed.
  const method = PaymentMethodStore.getPaymentMethodById(id)
  return (
    <LargeTitleScrollView title={title} isDismissible>
      <View style={styles.content}>
        <LoadedContent query={query}>{() => method && children(method)}</LoadedContent>
        <PaymentMethodControls paymentMethodId={id} />
      </View>
    </LargeTitleScrollView>
  )
})

const styles = StyleSheet.create({ content: { ...column, gap: 24, paddingTop: 16 } })
