import type { ControlRoles } from './controlRoles.types'

export const controlRoles: ControlRoles = {
  /** Buttons and check boxes have no value here, so it becomes a part of the name. */
  spokenValue: (label, value) => ({
    'aria-label': [label, value?.trim()].filter(Boolean).join(', ') || undefined,
  }),

  /** Arrow keys would have to turn a spin button. */
  selectButton: ({ label, required, hasError }) => ({
    role: 'combobox',
    'aria-label': label,
    'aria-haspopup': 'dialog',
    // Nobody is on it while the options cover it.
    'aria-expanded': false,
    'aria-required': required,
    'aria-invalid': hasError,
  }),

  toggleButton: (isOn) => ({ role: 'button', 'aria-pressed': isOn }),

  suggestedEntry: ({ id, activeItemId }) => ({
    role: 'combobox',
    'aria-expanded': true,
    'aria-controls': id,
    'aria-activedescendant': activeItemId,
  }),
  suggestionList: ({ id, label }) => ({ id, role: 'listbox', 'aria-label': label }),
  suggestion: ({ isActive, position, count }) => ({
    role: 'option',
    'aria-selected': isActive,
    'aria-posinset': position,
    'aria-setsize': count,
  }),
}
