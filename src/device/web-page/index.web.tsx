import { useState } from 'react'

import type { WebPageProps } from './types'

const frame = { flex: 1, border: 0 }

/** The page may run its scripts, but as a stranger: it reaches neither this page nor its address. */
export function WebPage({ uri, title, loading }: WebPageProps) {
  const [isLoaded, setLoaded] = useState(false)
  return (
    <>
      {!isLoaded && loading}
      <iframe
        src={uri}
        title={title}
        sandbox="allow-scripts allow-forms allow-popups"
        referrerPolicy="no-referrer"
        onLoad={() => setLoaded(true)}
        style={isLoaded ? frame : { ...frame, visibility: 'hidden' }}
      />
    </>
  )
}
