import type { Map as Engine, MapMouseEvent, MapTouchEvent } from 'maplibre-gl'

import type { MapCoordinate } from '../types'

const longPressMilliseconds = 500
/** How far a resting finger may stray, in points. */
const restRadius = 10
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
  let start = { clientX: 0, clientY: 0 }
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
    // The engine may not report the second tap of two, so the first one's press is cancelled here.
    isSecond = single !== undefined
    clearTimeout(single)
    single = undefined
    // A marker has presses of its own.
    if (!isOne || originalEvent.target !== map.getCanvas()) return
    start = isTouch ? originalEvent.touches[0]! : originalEvent
    long = setTimeout(() => {
      wasLong = true
      onLongPress(toCoordinate(event))
    }, longPressMilliseconds)
  }
  const release = () => clearTimeout(long)
  /** Read from the page, as the engine calls every touch a drag from its first moment. */
  const move = ({ clientX, clientY }: PointerEvent) => {
    if (Math.hypot(clientX - start.clientX, clientY - start.clientY) > restRadius) release()
  }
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

  const ends = ['mouseup', 'touchend', 'touchcancel'] as const
  const subscriptions = [
    map.on('mousedown', down),
    map.on('touchstart', down),
    ...ends.map((end) => map.on(end, release)),
    map.on('touchend', noteTouch),
    map.on('click', click),
  ]
  const container = map.getContainer()
  container.addEventListener('pointermove', move)
  return () => {
    clearTimeout(long)
    clearTimeout(single)
    container.removeEventListener('pointermove', move)
    subscriptions.forEach((subscription) => subscription.unsubscribe())
  }
}
