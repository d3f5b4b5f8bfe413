import type { ReactNode } from 'react'

export type WebPageProps = {
  /** An https address. */
  uri: string
  title: string
  /** Stands in the page's place while it loads. */
  loading: ReactNode
}
