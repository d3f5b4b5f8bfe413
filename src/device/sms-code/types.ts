/** What the phone knows of the messages that bring sign-in codes, without being allowed to read any. */
export type SmsCodeService = {
  isSupported: boolean
  /** A message that ends in one of these is handed to this app by the system. */
  getAppHashes: () => Promise<string[]>
  /** Hears the messages for this app, until removed. */
  listen: (onMessage: (text: string) => void) => Promise<{ remove: () => void }>
  /** Lets the rider pick the phone's own number; fails when they close the picker. */
  askForOwnNumber: () => Promise<string | null>
}
