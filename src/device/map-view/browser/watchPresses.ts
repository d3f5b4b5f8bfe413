import type { Map as Engine, MapMouseEvent, MapTouchEvent } from 'maplibre-gl'

import type { MapCoordinate } from '../types'

const longPressMilliseconds = 500
const doubleTapMilliseconds = 250
/** After a touch, browsers tell it once more as a mouse's. */
const echoMilliseconds = 500

type Handlers = {
  onPress: (coordinate: MapCoordinate) => void
  onLongPress: (coordinate: MapCoordinate) => void
}

/** Tells presses from long ones and from the double taps that zoom, as phones do. */
export function watchPresses(map: Engine, { onPress, onLongPress }: Handlers) {
  let long: ReturnType<typeof setTimeout>
  let single: ReturnType<typeof setTimeout> | undefined
  let wasLong = false
  let isSecond = false
  let lastTouch = -Infinity

  const toCoordinate = ({ lngLat }: MapMouseEvent | MapTouchEvent) => ({
    latitude: lngLat.lat,
    longitude: lngLat.lng,
  })

  const down = (event: MapMouseEvent | MapTouchEvent) => {
    const { originalEvent } = event
    const isTouch = 'touches' in originalEvent
    if (!isTouch && originalEvent.timeStamp - lastTouch < echoMilliseconds) return
    const isOne = !isTouch || originalEvent.touches.length === 1
    clearTimeout(long)
    wasLong = false
    // The engine may keep a second tap's click to itself, so the first ends here.
    isSecond = single !== undefined
    clearTimeout(single)
    single = undefined
    // A marker has presses of its own.
    if (!isOne || originalEvent.target !== map.getCanvas()) return
    long = setTimeout(() => {
      // A busy map tells of its movement too late.
      if (map.dragPan.isActive()) return
      wasLong = true
      onLongPress(toCoordinate(event))
    }, longPressMilliseconds)
  }
  const release = () => clearTimeout(long)
  const noteTouch = ({ originalEvent }: MapTouchEvent) => {
    lastTouch = originalEvent.timeStamp
  }

  const click = (event: MapMouseEvent) => {
    if (wasLong || isSecond || event.originalEvent.detail > 1) return
    single = setTimeout(() => {
      single = undefined
      onPress(toCoordinate(event))
    }, doubleTapMilliseconds)
  }

  const ends = ['mouseup', 'touchend', 'touchcancel', 'movestart'] as const
  const subscriptions = [
    map.on('mousedown', down),
    map.on('touchstart', down),
    ...ends.map((end) => map.on(end, release)),
    map.on('touchend', noteTouch),
    map.on('click', click),
  ]
  return () => {
    clearTimeout(long)
    clearTimeout(single)
    subscriptions.forEach((subscription) => subscription.unsubscribe())
  }
}
