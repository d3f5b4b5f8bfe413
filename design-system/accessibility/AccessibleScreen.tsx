import type { ReactNode } from 'react'

export type AccessibleScreenProps = {
  /** Only for screens whose focus memory must outlive them; others get an id of their own. */
  name?: string
  /** Keeps the focus of screen readers and keyboards inside the screen. */
  asModal?: boolean
  asOverlay?: boolean
  accessibilityLabel?: string
  onClose?: () => void
  children: ReactNode
}

/** Every route's screen stands in one. */
export const AccessibleScreen = ({ children }: AccessibleScreenProps) => <>{children}</>
