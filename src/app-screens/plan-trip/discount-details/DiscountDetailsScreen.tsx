import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { routeDismiss } from '@/app-core/routing/navigation'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { DiscountNameRenderer } from '../rules/DiscountNameRenderer'
import { DiscountDetailsStore } from '../stores/DiscountDetailsStore'

const texts = st.screens.discountDetails

/** From the full fare to what is left to pay. */
export const DiscountDetailsScreen = observer(function DiscountDetailsScreen() {
  const { details } = DiscountDetailsStore
  const isMissing = !details
  useEffect(() => {
    // Whoever opens the address itself has asked about no fare.
    if (isMissing) routeDismiss()
  }, [isMissing])
  if (!details) return null

  const { fare, fareRedemptions } = details
  return (
    <LargeTitleScrollView title={texts.title()} isDismissible>
      <View style={styles.content}>
        <Text variant="bodyMedium">{texts.discountApplied()}</Text>
        <Row label={texts.fullFare()} amount={CurrencyHelper.format(fare.cost, fare.currency)} />
        {fareRedemptions.map(({ type, amount, currency }, index) => (
          <Row
            key={index}
            label={DiscountNameRenderer.getDiscountName(type)}
            amount={`-${CurrencyHelper.format(amount, currency)}`}
          />
        ))}
        <Row
          isBold
          label={texts.total()}
          amount={CurrencyHelper.format(fare.total, fare.currency)}
        />
      </View>
    </LargeTitleScrollView>
  )
})

type RowProps = { label: string; amount: string; isBold?: boolean }

function Row({ label, amount, isBold }: RowProps) {
  const variant = isBold ? 'bodyMediumBold' : 'bodyMedium'
  return (
    <View accessible style={styles.row}>
      <Text variant={variant} style={styles.label}>
        {label}
      </Text>
      <Text variant={variant}>{amount}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
})
