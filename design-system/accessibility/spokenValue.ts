/** How a screen reader is told what a control is for and what it holds. */
export const spokenValue = (label?: string, value?: string) => ({
  'aria-label': label,
  accessibilityValue: { text: value },
})
