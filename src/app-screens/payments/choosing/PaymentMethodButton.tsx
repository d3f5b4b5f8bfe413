import { OutlineButton } from '@/design-system/buttons/OutlineButton'
import { st } from '@/locales'

import type { PaymentChoiceOfPurchase } from './usePaymentChoice'
import { getShortPaymentMethodName } from '../rules/paymentMethodName'

/** Shows what pays, and leads to the choice. */
export const PaymentMethodButton = ({
  choice: { method, openPicker },
}: {
  choice: PaymentChoiceOfPurchase
}) => {
  const name = method
    ? getShortPaymentMethodName(method)
    : st.components.confirmPurchase.changePaymentMethod()
  return (
    <OutlineButton
      label={name}
      accessibilityLabel={`${st.components.rideOptionsCardBody.accessibilityLabelPayment()}, ${name}`}
      leftIconProps={{ icon: 'credit-card', size: 20 }}
      rightIconProps={{ icon: 'chevron-right' }}
      accessibilityRole="button"
      onPress={openPicker}
    />
  )
}
