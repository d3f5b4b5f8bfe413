import { useEffect, useRef } from 'react'

import type { WebPageProps } from './types'
import { openInAppBrowser } from '../in-app-browser'

/** Most pages refuse to stand inside another one, so it gets a tab of its own. */
export function WebPage({ uri, onOpenedElsewhere }: WebPageProps) {
  const latestCallback = useRef(onOpenedElsewhere)
  useEffect(() => {
    void openInAppBrowser(uri)
    latestCallback.current()
  }, [uri])
  return null
}
