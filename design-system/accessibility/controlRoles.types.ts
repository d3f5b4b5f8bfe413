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
}
