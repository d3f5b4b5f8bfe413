import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { FarePass } from '@quillon/api-client/records/farePass'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { FarePassCard } from './FarePassCard'
import { getPassInk } from './passColor'

type Props = {
  farePass: FarePass
  onPressPurchase?: () => void
  style?: StyleProp<ViewStyle>
}

/** A pass on sale, with its price and the credit that it gives for that. */
export function PurchaseableFarePass({ farePass, onPressPurchase, style }: Props) {
  const { id, name, description, color, type, amount, cost, currency } = farePass
  const texts = st.components.purchaseableFarePass
  const ink = { color: getPassInk(color) }
  const price = CurrencyHelper.format(cost, currency)
  return (
    <FarePassCard name={name} description={description} color={color} style={style}>
      <View>
        {type === 'storedValue' && amount ? (
          <Text variant="bodyMedium" style={ink}>
            {texts.passValue({ value: CurrencyHelper.format(amount, currency) })}
          </Text>
        ) : null}
        <View style={styles.row}>
          <Text variant="headingSmall" style={ink}>
            {price}
          </Text>
          {onPressPurchase && (
            <FocusPreservedHapticPressable
              id={`purchase-${id}`}
              accessibilityRole="button"
              accessibilityLabel={[texts.purchaseButton(), name, price].join(' ')}
              onPress={onPressPurchase}
              style={styles.button}
            >
              <Text variant="bodyMediumBold">{texts.purchaseButton()}</Text>
            </FocusPreservedHapticPressable>
          )}
        </View>
      </View>
    </FarePassCard>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 48,
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
})
