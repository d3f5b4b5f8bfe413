import type { ReactNode } from 'react'

export type WebPageProps = {
  /** An https address. */
  uri: string
  /** Stands in the page's place while it loads. */
  loading: ReactNode
  /** Called where the page opens outside the app, so that nothing is left to show here. */
  onOpenedElsewhere: () => void
}
