import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { FareSemantics } from '@quillon/domain-logic/fare'

import { routeTo } from '@/app-core/routing/navigation'
import { TextButton } from '@/design-system/buttons/TextButton'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { FareRenderer, type FareTarget } from '../rules/FareRenderer'
import { DiscountDetailsStore } from '../stores/DiscountDetailsStore'

const texts = st.screens.discountDetails

type Props = {
  fareTarget: FareTarget
  /** The full fare explains the discount when pressed. */
  showAsButton?: boolean
  showHorizontal?: boolean
  style?: StyleProp<ViewStyle>
}

/** What a trip costs and, with a discount, what it would cost without. */
export function RideOptionFare({
  fareTarget,
  showAsButton = false,
  showHorizontal = false,
  style,
}: Props) {
  const { fare, fareRedemptions = [] } = fareTarget
  const fullFare = CurrencyHelper.format(fare.cost, fare.currency)

  function explainDiscount() {
    DiscountDetailsStore.setDetails(fare, fareRedemptions)
    routeTo('PlanTripDiscountDetails')
  }

  return (
    <View style={[showHorizontal && styles.horizontal, style]}>
      <Text variant="bodyMediumBold">
        {FareSemantics.requiresPayment(fareTarget)
          ? FareRenderer.renderPriceAmount(fareTarget)
          : FareRenderer.renderZeroFare(fareTarget)}
      </Text>
      {FareSemantics.hasDiscount(fareTarget) &&
        (showAsButton ? (
          <TextButton
            text={fullFare}
            accessibilityLabel={texts.discountInfoButton()}
            textVariant="bodySmall"
            textStyle={styles.fullFare}
            rightIconProps={{ icon: 'info-circle', size: 14, color: ThemeColors.contentTertiary }}
            onPress={explainDiscount}
          />
        ) : (
          <Text
            role="img"
            variant="bodySmall"
            accessibilityLabel={texts.discountApplied()}
            style={styles.fullFare}
          >
            {fullFare}
          </Text>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  horizontal: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fullFare: { color: ThemeColors.contentTertiary, textDecorationLine: 'line-through' },
})
