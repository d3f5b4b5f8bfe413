import { Linking } from 'react-native'

/** Hands a phone number to the dialler, however it is written. */
export function callNumber(phoneNumber: string): Promise<void> {
  // Without its plus sign, a number with a country code is another one.
  const prefix = /^\D*\+/.test(phoneNumber) ? '+' : ''
  return Linking.openURL(`tel:${prefix}${phoneNumber.replace(/\D/g, '')}`)
}
