import type { FocusTrapProps } from './focusTrap'

/** Phones keep a screen reader inside the topmost screen by themselves. */
export const FocusTrapWrapper = ({ children }: FocusTrapProps) => children
