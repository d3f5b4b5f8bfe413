import { useIsFocused } from 'expo-router'

import { useLostCharges } from '@/app-screens/payments/queries/useLostCharges'

/** Tells at home of money that has bought nothing, also while a trip is under way. */
export function LostCharges() {
  useLostCharges(useIsFocused())
  return null
}
