import type { SelectState } from './selectState'

/** How a screen reader is told that a press opens options. */
export const selectRole = (_state: SelectState) => ({ accessibilityRole: 'spinbutton' }) as const
