import type { EnumValue } from '@quillon/schema/defineEnum'

export const AlertButtonStyle = {
  Default: 'default',
  Cancel: 'cancel',
  Destructive: 'destructive',
} as const
export type AlertButtonStyle = EnumValue<typeof AlertButtonStyle>

export type AlertButton = { text: string; onPress?: () => void; style?: AlertButtonStyle }

export type AlertOptions = {
  /** Whether a tap outside the dialog or going back closes it. */
  cancelable?: boolean
  /** Called when it closed that way. In browsers only a button closes it. */
  onDismiss?: () => void
}

/** Shows a dialog over everything else; without buttons a single default one closes it. */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void
