/*
 * Lists the terms of an automatic top-up that is already on, with a button to switch it off. It
 * keeps no state and changes nothing itself: the button calls onDisable, and the parent tells
 * through isDisabling that the change is under way. Currency and card come from stores, and as an
 * observer the view renders again when the observable values it has read change.
 */
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

import type { WalletAutoTopUp } from '@quillon/api-client/records/wallet'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { getShortPaymentMethodName } from '@/app-screens/payments/rules/paymentMethodName'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { Button } from '@/design-system/buttons/Button'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { column } from '@/design-system/layout/column'
import { MetadataField } from '@/design-system/rows/MetadataField'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

/**
 * onDisable takes no id, so the caller has to bind it to the same top-up that it passes here.
 */
type Props = { autoTopUp: WalletAutoTopUp; isDisabling: boolean; onDisable: () => void }

/** What the rider has agreed to, and the way out of it. */
export const AutoLoadInfoView = observer(function AutoLoadInfoView({
  autoTopUp: { amount, triggerAmount, paymentMethodId },
  isDisabling,
  onDisable,
}: Props) {
  const texts = st.screens.setupAutoLoad
  // Both amounts are formatted in the organisation's currency.
  const { currency } = AuthenticatorHelper.getOrganization()
  // The top-up names its payment method by id alone, so the card is looked up at each render. If
  // none is found, the row says so and the button below still works.
  const card = PaymentMethodStore.getPaymentMethodById(paymentMethodId)
  return (
    <View style={styles.content}>
      <View style={styles.card}>
        <View style={styles.banner}>
          <GlyphIconWrapper icon="circle-check" size={20} color={ThemeColors.accentBluePrimary} />
          <Text variant="bodyMediumBold" flexShrink1>
            {texts.enabled()}
          </Text>
        </View>
        <MetadataField
          label={texts.trigger()}
          value={CurrencyHelper.format(triggerAmount, currency)}
        />
        <MetadataField label={texts.topUpBy()} value={CurrencyHelper.format(amount, currency)} />
        <MetadataField
          label={st.screens.addBalance.paymentMethod()}
          value={card ? getShortPaymentMethodName(card, ' · · · · ') : texts.noPaymentMethod()}
        />
      </View>
      <Button
        text={texts.disableAutoLoad()}
        variant="tertiaryDanger"
        isLoading={isDisabling}
        onPress={onDisable}
        style={styles.button}
      />
    </View>
  )
})

/**
 * Keys that follow the spread column win over its own, so it has to come first.
 */
const styles = StyleSheet.create({
  content: { ...column, gap: 16, paddingTop: 8, paddingBottom: 8 },
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { alignSelf: 'flex-start' },
})
