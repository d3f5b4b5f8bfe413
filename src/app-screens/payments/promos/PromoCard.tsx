import { StyleSheet, View } from 'react-native'

import type { PromoAllocation } from '@quillon/api-client/records/promo'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { Time } from '@quillon/time/Time'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const texts = st.screens.listPromoScreen

const formatTime = (value: number) => formatTimeAccordingToOrg({ value, showDate: true })

/** A promotion that the rider holds, and what is left of it. */
export const PromoCard = ({ promo }: { promo: PromoAllocation }) => (
  <View style={styles.card}>
    <View style={styles.header}>
      <GlyphIconWrapper icon="badge-percent" size={32} color={ThemeColors.accentBluePrimary} />
      <Text variant="headingXXSmall" flexShrink1>
        {promo.promoDescription?.trim() || promo.promoCode}
      </Text>
    </View>
    {describe(promo).map((line) => (
      <Text key={line} variant="bodyMedium">
        {line}
      </Text>
    ))}
  </View>
)

/** When it can be used, and for how much; null stands for no limit. */
function describe(promo: PromoAllocation): string[] {
  const { startTs, expiryTs, maxAmount, amountRedeemed, currency, limitRides, usesRedeemed } = promo
  const isAhead = Boolean(startTs && startTs > Time.getNowTs())
  const amount = (maxAmount ?? 0) - amountRedeemed
  const rides = (limitRides ?? 0) - usesRedeemed
  const ridesText = rides > 1 ? texts.ridesRemainingPlural : texts.ridesRemainingSingular
  return [
    isAhead
      ? texts.availableBetween({ start: formatTime(startTs!), end: formatTime(expiryTs) })
      : texts.useBy({ expiry: formatTime(expiryTs) }),
    ...(amount > 0
      ? [texts.amountRemaining({ amount: CurrencyHelper.format(amount, currency) })]
      : []),
    ...(rides > 0 ? [ridesText({ count: rides })] : []),
  ]
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    paddingTop: 8,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16 },
})
