import { st } from '@/locales'

import { CreditCard } from './CreditCard'
import { SavedMethodScreen } from './SavedMethodScreen'

export const CreditCardViewScreen = ({ id }: { id: string }) => (
  <SavedMethodScreen id={id} title={st.screens.viewCreditCard.title()}>
    {(method) => (
      <CreditCard paymentMethod={method} lastFourCardDigits={method.last4Digits ?? '****'} />
    )}
  </SavedMethodScreen>
)
