import type { KeyboardBarProps } from './keyboardBar.types'

/** Other keyboards have a key of their own to close them. */
export const IosAboveKeyboardAccessoryView = (_props: KeyboardBarProps) => null
