/** Buttons and check boxes have no value in browsers, so it becomes a part of the name. */
export const spokenValue = (label?: string, value?: string) => ({
  'aria-label': [label, value?.trim()].filter(Boolean).join(', ') || undefined,
})
