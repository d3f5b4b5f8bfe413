import type { ReactNode } from 'react'

export type FocusTrapProps = {
  children: ReactNode
  /** Asked for when the user wants to leave, such as with Escape. */
  onClose?: () => void
  /** Whether other content is still there below. */
  asOverlay?: boolean
  accessibilityLabel?: string
}
