/*
 * Checks when `revealMarkers` adds the class that shows the markers, against a fake engine that
 * keeps one listener for each event name. The tests tell the events by hand and move jest's clock,
 * so the five seconds pass at once.
 */
import type { Map as Engine } from 'maplibre-gl'

import { revealMarkers } from './revealMarkers'

/** The parts of the engine that are listened to. */
function buildEngine() {
  const listeners = new Map<string, (event: object) => void>()
  const on = (name: string, listener: (event: object) => void) => {
    listeners.set(name, listener)
    return { unsubscribe: () => listeners.delete(name) }
  }
  const reveal = jest.fn()
  // `once` is plain `on` here: a listener isn't dropped after its first call.
  const engine = { on, once: on, getContainer: () => ({ classList: { add: reveal } }) }
  return {
    engine: engine as unknown as Engine,
    tell: (name: string, event = {}) => listeners.get(name)?.(event),
    reveal,
  }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('markers come when the first streets are drawn, and not with what the app itself draws', () => {
  const { engine, tell, reveal } = buildEngine()
  revealMarkers(engine)
  // A source with the app's prefix is passed over, so nobody listens for the render that follows.
  tell('sourcedata', { sourceId: 'app-shape-1', tile: {} })
  tell('render')
  expect(reveal).not.toHaveBeenCalled()
  // The streets' data alone isn't enough: the class waits for the render that draws them.
  tell('sourcedata', { sourceId: 'streets', tile: {} })
  expect(reveal).not.toHaveBeenCalled()
  tell('render')
  expect(reveal).toHaveBeenCalled()
})

test('where the streets stay away, the markers come alone', () => {
  const { engine, reveal } = buildEngine()
  revealMarkers(engine)
  jest.advanceTimersByTime(5000)
  expect(reveal).toHaveBeenCalled()
})
