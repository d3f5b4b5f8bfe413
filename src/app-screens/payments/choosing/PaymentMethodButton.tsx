import { OutlineButton } from '@/design-system/buttons/OutlineButton'
import { st } from '@/locales'

import type { PaymentChoiceOfPurchase } from './usePaymentChoice'
import { getShortPaymentMethodName } from '../rules/paymentMethodName'

/** Shows what pays, and leads to the choice. */
export const PaymentMethodButton = ({
  choice: { method, openPicker },
}: {
  choice: PaymentChoiceOfPurchase
}) => (
  <OutlineButton
    label={
      method
        ? getShortPaymentMethodName(method)
        : st.components.confirmPurchase.changePaymentMethod()
    }
    leftIconProps={{ icon: 'credit-card', size: 20 }}
    rightIconProps={{ icon: 'chevron-right' }}
    accessibilityRole="button"
    onPress={openPicker}
  />
)
