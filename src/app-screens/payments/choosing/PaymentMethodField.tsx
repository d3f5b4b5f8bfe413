import { StyleSheet } from 'react-native'

import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { asField } from '@/design-system/fields/asField'
import { InputButton } from '@/design-system/inputs/InputButton'
import { InputIcon } from '@/design-system/inputs/InputIcon'
import { st } from '@/locales'

import type { PaymentChoiceOfPurchase } from './usePaymentChoice'
import { getShortPaymentMethodName } from '../rules/paymentMethodName'

const Field = asField(InputButton)

type Props = {
  label: string
  choice: PaymentChoiceOfPurchase
  /** What the field says of the method. */
  describe?: (method: PaymentMethod) => string
  error?: string
}

/** Shows what pays, and leads to the choice. */
export const PaymentMethodField = ({
  label,
  choice: { method, openPicker },
  describe = (chosen) => getShortPaymentMethodName(chosen, ' '),
  error,
}: Props) => (
  <Field
    {...controlRoles.selectButton({ label, hasError: Boolean(error) })}
    label={label}
    value={method ? describe(method) : st.screens.addBalance.noPaymentMethods()}
    error={error}
    onPress={openPicker}
    leftSlot={<InputIcon icon="credit-card" isInputInteractive style={styles.icon} />}
    rightSlot={<InputIcon icon="chevron-down" isInputInteractive />}
  />
)

const styles = StyleSheet.create({ icon: { paddingLeft: 8 } })
