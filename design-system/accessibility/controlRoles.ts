import type { ControlRoles } from './controlRoles.types'

export const controlRoles: ControlRoles = {
  spokenValue: (label, value) => ({ 'aria-label': label, accessibilityValue: { text: value } }),
  selectButton: () => ({ accessibilityRole: 'spinbutton' }),
  toggleButton: (isOn) => ({ accessibilityRole: 'togglebutton', 'aria-checked': isOn }),
}
