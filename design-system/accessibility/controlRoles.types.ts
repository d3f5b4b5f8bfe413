/*
 * How a screen reader is told of controls that phones and browsers describe in different ways. Each
 * function gives the properties of the pressed element.
 */

export type ControlRoles = {
  /** What it is for and what it holds. */
  spokenValue: (label?: string, value?: string) => object
  /** A press opens its options. */
  selectButton: (state: { label?: string; required?: boolean; hasError: boolean }) => object
  /** Stays pressed until it is pressed again. */
  toggleButton: (isOn: boolean) => object
  /** A text entry whose arrow keys move through a list of suggestions, while that is open. */
  suggestedEntry: (openList?: { id: string; activeItemId?: string }) => object
  suggestionList: (list: { id: string; label: string }) => object
  suggestion: (state: { isActive: boolean; position: number; count: number }) => object
}
