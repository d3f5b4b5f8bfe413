/*
 * Checks which touches `watchPresses` reports as a press, a long press or neither, against a fake
 * engine that records its listeners. Those of the map and of its container land in one list, so
 * `tell` reaches both. All cases share one watcher and jest's clock, so they are kept apart by
 * waiting.
 */
import type { Map as Engine } from 'maplibre-gl'

import { watchPresses } from './watchPresses'

type Listener = (event: object) => void

/** The parts of the engine that are listened to. Like the real one, it calls every touch a drag. */
function buildEngine() {
  const listeners: [name: string, listener: Listener][] = []
  const canvas = {}
  const on = (name: string, listener: Listener) => listeners.push([name, listener])
  const engine = {
    on,
    getCanvas: () => canvas,
    getContainer: () => ({ addEventListener: on }),
    dragPan: { isActive: () => true },
  }
  const tell = (name: string, clientX = 0, fingers = 1) => {
    const touches = Array.from({ length: fingers }, () => ({ clientX, clientY: 0 }))
    // `Date.now` follows jest's clock, so the events' times agree with what `wait` lets pass.
    const originalEvent = { target: canvas, touches, timeStamp: Date.now(), detail: 1 }
    const event = {
      originalEvent,
      clientX,
      clientY: 0,
      lngLat: { lat: 45.36, lng: -74.2 },
    }
    listeners.forEach(([heard, listener]) => heard === name && listener(event))
  }
  return { engine: engine as unknown as Engine, tell }
}

/**
 * The arguments of a single call: `[place]` expects one call, and `[]` none.
 */
const place = [{ latitude: 45.36, longitude: -74.2 }]
const { engine, tell } = buildEngine()
const onPress = jest.fn()
const onLongPress = jest.fn()
const wait = (milliseconds: number) => jest.advanceTimersByTime(milliseconds)
const tap = () => {
  tell('touchstart')
  wait(50)
  tell('touchend')
  tell('click')
}

beforeAll(() => {
  jest.useFakeTimers()
  watchPresses(engine, { onPress, onLongPress })
})
afterAll(() => jest.useRealTimers())
beforeEach(() => {
  jest.clearAllMocks()
  // Puts more than a second between the touches of two cases, so that a tap can't count as the
  // second of a pair.
  wait(1000)
})

test.each([
  ['a tap is a press', tap, [place], []],
  [
    'a finger that rests is a long press, and no other when it leaves',
    () => {
      tell('touchstart')
      // Four pixels still count as resting, while the thirty of the next case count as a movement.
      tell('pointermove', 4)
      wait(600)
      tell('touchend')
      tell('click')
    },
    [],
    [place],
  ],
  [
    'a finger that moves the map is none',
    () => {
      tell('touchstart')
      tell('pointermove', 30)
      wait(600)
      tell('touchend')
    },
    [],
    [],
  ],
  [
    'nor are two fingers',
    () => {
      tell('touchstart')
      // The second finger's event carries both touches, and comes before the first has rested long
      // enough.
      tell('touchstart', 30, 2)
      wait(600)
    },
    [],
    [],
  ],
  [
    'nor two quick taps',
    () => {
      tap()
      wait(100)
      tap()
    },
    [],
    [],
  ],
])('%s', (_case, act, presses, longPresses) => {
  act()
  // A press is told only once no second tap has followed. These 300 ms are enough for that, so a
  // late press would show up in the cases that expect none.
  wait(300)
  expect(onPress.mock.calls).toEqual(presses)
  expect(onLongPress.mock.calls).toEqual(longPresses)
})
