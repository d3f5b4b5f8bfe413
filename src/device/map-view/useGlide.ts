import { useEffect, useRef } from 'react'

import type { GlidingMarkerProps, MapCoordinate } from './types'

/** Moves a marker evenly from where it is, and calls back unless a later glide takes over. */
type Glide = (to: MapCoordinate, milliseconds: number, onEnd: () => void) => void

/** Starts a glide whenever a marker's coordinate is another one than before. */
export function useGlide(props: GlidingMarkerProps, glide: Glide) {
  const { latitude, longitude } = props.coordinate
  const target = useRef(props.coordinate)
  const latest = useRef({ props, glide })
  useEffect(() => {
    latest.current = { props, glide }
  })

  useEffect(() => {
    const before = target.current
    if (before.latitude === latitude && before.longitude === longitude) return
    target.current = { latitude, longitude }
    const { onGlideStart, glideMilliseconds } = latest.current.props
    onGlideStart?.()
    latest.current.glide(target.current, glideMilliseconds, () =>
      latest.current.props.onGlideEnd?.(),
    )
  }, [latitude, longitude])
}
