import { StyleSheet, View } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import {
  FocusPreservedButton,
  type FocusPreservedButtonProps,
} from '@/design-system/buttons/FocusPreservedButton'
import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { RadioListItem } from '@/design-system/rows/RadioListItem'
import { st } from '@/locales'

import type { PaymentMethodListItem, PaymentMethodType } from '../rules/buildPaymentMethodList'

const icons: Record<PaymentMethodType, GlyphName> = {
  cash: 'money-bill',
  wallet: 'wallet',
  card: 'credit-card',
  unknown: 'credit-card',
  custom: 'ticket',
  ticket: 'ticket',
}

type Props = {
  item: PaymentMethodListItem
  isSelected: boolean
  isLast: boolean
  hasDescription: boolean
  hasTicketsButton: boolean
  onPress: () => void
}

/** One way to pay, with what belongs to it. */
export function PaymentMethodRow({
  item,
  isSelected,
  isLast,
  hasDescription,
  hasTicketsButton,
  onPress,
}: Props) {
  const { type, title, description, paymentMethod } = item
  const isCard = type === 'card' || type === 'unknown'
  const action = findAction(item, hasTicketsButton)
  return (
    <View>
      <RadioListItem
        id={`payment-method-${paymentMethod.id}`}
        title={title}
        subtitle={hasDescription && !isCard ? description : undefined}
        value={title}
        isSelected={isSelected}
        leftSlot={<GlyphIconWrapper icon={icons[type]} size={20} />}
        onPress={onPress}
      />
      {action && (
        <FocusPreservedButton
          {...action}
          variant="secondary"
          size="small"
          style={[styles.action, isLast && styles.last]}
        />
      )}
    </View>
  )
}

/** Where tickets are kept, or where something is bought to pay with. */
function findAction(
  { type, paymentMethod }: PaymentMethodListItem,
  hasTicketsButton: boolean,
): Pick<FocusPreservedButtonProps, 'id' | 'text' | 'onPress'> | undefined {
  if (type === 'ticket' && hasTicketsButton) {
    return {
      id: 'my-tickets-button',
      text: st.screens.selectPaymentMethod.myTickets(),
      onPress: () => routeTo('TicketList'),
    }
  }
  if (!('purchaseButtonEnabled' in paymentMethod)) return undefined
  const { purchaseButtonEnabled, purchaseButtonText, purchaseButtonLink } = paymentMethod
  const uri = purchaseButtonLink?.trim()
  if (!purchaseButtonEnabled || !uri) return undefined
  return {
    id: 'purchase-button',
    text: purchaseButtonText ?? '',
    onPress: () => void WebViewHelper.handleLink({ uri }),
  }
}

const styles = StyleSheet.create({
  action: { marginHorizontal: 16 },
  last: { marginBottom: 8 },
})
