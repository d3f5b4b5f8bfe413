import type { Map as Engine } from 'maplibre-gl'
import { useEffect, useRef, useState } from 'react'

const retryMilliseconds = 5000

/**
 * Phones know how their map looks; here that comes over the network. What failed to come is asked for
 * again, and the map counts as ready before its tiles are there: they may take long, or stay away.
 */
export function useStyleArrival(address?: string) {
  const [hasArrived, setHasArrived] = useState(false)
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(retry.current), [])

  const events = {
    onStyleData: () => setHasArrived(true),
    // Before the style is there, only its loading can fail. Without WebGL there is no map in the
    // event.
    onError({ target: map }: { target: Engine | null }) {
      if (!map || !address) return
      clearTimeout(retry.current)
      retry.current = setTimeout(() => map.setStyle(address, { diff: false }), retryMilliseconds)
    },
  }
  return { hasArrived, events: hasArrived ? undefined : events }
}
