import type { ControlRoles } from './controlRoles.types'

export const controlRoles: ControlRoles = {
  // Without a label a screen reader reads the text inside, and would then say the value twice.
  spokenValue: (label, value) =>
    label ? { 'aria-label': label, accessibilityValue: { text: value } } : {},
  selectButton: () => ({ accessibilityRole: 'spinbutton' }),
  toggleButton: (isOn) => ({ accessibilityRole: 'togglebutton', 'aria-checked': isOn }),
  // Phones have no arrow keys to move through suggestions, so these are an ordinary field and
  // buttons.
  suggestedEntry: () => ({}),
  suggestionList: () => ({}),
  suggestion: () => ({}),
}
