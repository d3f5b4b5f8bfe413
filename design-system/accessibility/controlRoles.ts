import type { ControlRoles } from './controlRoles.types'

export const controlRoles: ControlRoles = {
  // Without a name the text within is one, and would be heard twice.
  spokenValue: (label, value) =>
    label ? { 'aria-label': label, accessibilityValue: { text: value } } : {},
  selectButton: () => ({ accessibilityRole: 'spinbutton' }),
  toggleButton: (isOn) => ({ accessibilityRole: 'togglebutton', 'aria-checked': isOn }),
  // Without such keys they are a field and buttons.
  suggestedEntry: () => ({}),
  suggestionList: () => ({}),
  suggestion: () => ({}),
}
