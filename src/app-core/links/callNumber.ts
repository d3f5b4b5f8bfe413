import { Linking } from 'react-native'

/** Hands a phone number to the dialler, however it is written. */
export const callNumber = (phoneNumber: string): Promise<void> =>
  Linking.openURL(`tel:${phoneNumber.replace(/\D/g, '')}`)
