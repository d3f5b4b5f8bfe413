import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import type { FarePassAllocation } from '@quillon/api-client/records/farePass'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { getShortPaymentMethodName } from '@/app-screens/payments/rules/paymentMethodName'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { column } from '@/design-system/layout/column'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { MetadataField } from '@/design-system/rows/MetadataField'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { PurchasedFarePass } from '../card/PurchasedFarePass'
import { useGetFarePassAllocation } from '../queries/farePasses'
import { formatDateTs } from '../rules/farePassRules'

/** A pass that the rider holds, with its purchase. */
export function FarePassViewScreen({ id }: { id: string }) {
  return (
    <LargeTitleScrollView title={st.screens.viewFarePass.title()} isDismissible>
      <LoadedContent query={useGetFarePassAllocation(id)}>
        {(allocation) => <HeldPass allocation={allocation} />}
      </LoadedContent>
    </LargeTitleScrollView>
  )
}

const HeldPass = observer(function HeldPass({ allocation }: { allocation: FarePassAllocation }) {
  const texts = st.screens.viewFarePass
  const { farePass, createdAt, paymentMethod } = allocation
  const method = PaymentMethodStore.getPaymentMethodById(paymentMethod?.id)
  return (
    <View style={styles.content}>
      <PurchasedFarePass allocation={allocation} />
      <View style={styles.card}>
        <MetadataField label={texts.purchaseDateTitle()} value={formatDateTs(createdAt)} />
        <MetadataField
          label={texts.purchasePriceTitle()}
          value={CurrencyHelper.format(farePass.cost, farePass.currency)}
        />
        {method && (
          <MetadataField
            label={texts.paymentMethodTitle()}
            value={getShortPaymentMethodName(method)}
          />
        )}
      </View>
      {farePass.termsOfUseUrl ? (
        <ListItemButton
          title={texts.termsTitle()}
          titleStyle={styles.link}
          role="link"
          onPress={() => void WebViewHelper.handleLink({ uri: farePass.termsOfUseUrl })}
          buttonStyle={styles.terms}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  content: { ...column, gap: 16 },
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  terms: { borderRadius: 12, overflow: 'hidden' },
  link: { color: ThemeColors.accentBluePrimary },
})
