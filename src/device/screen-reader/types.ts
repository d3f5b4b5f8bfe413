export type ScreenReader = {
  isEnabled: () => Promise<boolean>
  /** Calls back with every change of the setting; gives what ends that. */
  onChange: (listener: (isEnabled: boolean) => void) => () => void
  /** Moves the reader's focus to a mounted element. */
  focus: (element: object) => void
  announce: (message: string) => void
}
