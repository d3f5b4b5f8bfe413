import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import { LargeTitleScrollSectionList } from '@/design-system/scroll-screens/LargeTitleScrollSectionList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { getAllPaymentMethodItems, type PaymentSection } from './getAllPaymentMethodItems'
import { PaymentMethodGroupEntry } from './PaymentMethodGroupEntry'
import type { PaymentSectionItem } from './paymentSectionItems'
import { showPaymentAddedConfirmation } from '../adding/showPaymentAddedConfirmation'
import { useAddPaymentMethod } from '../adding/useAddPaymentMethod'
import { usePaymentData } from '../usePaymentData'

const texts = st.screens.selectPaymentMethod

/** What the rider can pay with; each row leads on. */
export const PaymentsListScreen = observer(function PaymentsListScreen() {
  const { query, riderGroupIds } = usePaymentData({ isRefreshed: true })
  const { loading, addPaymentMethod } = useAddPaymentMethod({
    onAdded: showPaymentAddedConfirmation,
    getReturnTo: () => '/payments',
  })
  const sections = query.data
    ? getAllPaymentMethodItems({
        handleAddPaymentMethod: addPaymentMethod,
        isPaymentSheetLoading: loading,
        riderGroupIds,
      })
    : []
  return (
    <LargeTitleScrollSectionList<PaymentSectionItem, PaymentSection>
      title={texts.title()}
      isDismissible
      isLoading={query.isFetching}
      sections={sections}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index, section }) => (
        <PaymentMethodGroupEntry
          item={item}
          isFirst={index === 0}
          isLast={index === section.data.length - 1}
        />
      )}
      renderSectionHeader={({ section: { title } }) =>
        title ? <SectionHeading style={styles.title}>{title}</SectionHeading> : null
      }
      renderSectionFooter={() => <View style={styles.gap} />}
      ListEmptyComponent={
        <LoadedContent
          query={query}
          empty={{ icon: 'credit-card', title: texts.noPaymentMethod() }}
        />
      }
      largeTitleStyle={styles.largeTitle}
      style={styles.screen}
    />
  )
})

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundSecondary },
  largeTitle: { paddingHorizontal: 16 },
  title: { marginTop: 16, marginBottom: 8, marginHorizontal: 16 },
  gap: { height: 8 },
})
