export type DateDialogOptions = {
  mode: 'date' | 'time'
  title: string
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Whose days and clock are shown; the device's own when absent. */
  timeZone?: string
  /** A language code. */
  locale: string
  confirmText: string
  cancelText: string
  textColor: string
  backgroundColor: string
  /** Whether the dialog's own signs have to be light. */
  isDark: boolean
  /** Of what is pressed. */
  accentColor: string
  testID?: string
}

export type DateDialog = {
  /** The moment that the rider picked; nothing when they cancelled. */
  picked: Promise<Date | undefined>
  /** Cancels for them, such as when the screen below goes away. */
  close: () => void
}

/** Lets the rider pick a day or a time of day in a dialog of the platform. */
export type OpenDateDialog = (options: DateDialogOptions) => DateDialog
