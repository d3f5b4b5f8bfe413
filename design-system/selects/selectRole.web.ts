import type { SelectState } from './selectState'

/** In browsers arrow keys would have to turn a spin button; a combo box opens its options instead. */
export const selectRole = ({ label, required, hasError }: SelectState) => ({
  role: 'combobox' as const,
  'aria-label': label,
  // Nobody is on it while the options cover it.
  'aria-expanded': false,
  'aria-haspopup': 'dialog',
  'aria-required': required,
  'aria-invalid': hasError,
})
