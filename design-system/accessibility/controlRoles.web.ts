import type { ControlRoles } from './controlRoles.types'

export const controlRoles: ControlRoles = {
  /** Buttons and check boxes have no value here, so it becomes a part of the name. */
  spokenValue: (label, value) => ({
    'aria-label': [label, value?.trim()].filter(Boolean).join(', ') || undefined,
  }),

  /** Not a spin button as on phones: in browsers that promises arrow keys. */
  selectButton: ({ label, required, hasError }) => ({
    role: 'combobox',
    'aria-label': label,
    'aria-haspopup': 'dialog',
    // While the options are open they have the focus, so it is only ever heard as closed.
    'aria-expanded': false,
    'aria-required': required,
    'aria-invalid': hasError,
  }),

  toggleButton: (isOn) => ({ role: 'button', 'aria-pressed': isOn }),

  suggestedEntry: (openList) => ({
    role: 'combobox',
    'aria-expanded': Boolean(openList),
    'aria-controls': openList?.id,
    'aria-activedescendant': openList?.activeItemId,
  }),
  suggestionList: ({ id, label }) => ({ id, role: 'listbox', 'aria-label': label }),
  suggestion: ({ isActive, position, count }) => ({
    role: 'option',
    'aria-selected': isActive,
    'aria-posinset': position,
    'aria-setsize': count,
  }),
}
