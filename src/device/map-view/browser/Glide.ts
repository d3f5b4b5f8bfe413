/*
 * Moves a position evenly towards a target, one animation frame at a time, and hands every step to
 * the caller. A new glide first cancels the pending frame and then starts from the position
 * reached so far, so nothing jumps.
 */
import type { MapCoordinate } from '../types'

type Move = (position: MapCoordinate) => void

/** An even movement from wherever the last one has got to. */
export class Glide {
  private frame = 0

  constructor(public position: MapCoordinate) {}

  to(target: MapCoordinate, milliseconds: number, move: Move, onEnd: () => void) {
    this.stop()
    const { latitude, longitude } = this.position
    const start = performance.now()
    const step = (now: number) => {
      // After 500 of 2000 ms this is 0.25. A frame's time may lie before `start`, so it's kept
      // from going below 0.
      const part = Math.min(1, Math.max(0, now - start) / milliseconds)
      this.position = {
        latitude: latitude + (target.latitude - latitude) * part,
        longitude: longitude + (target.longitude - longitude) * part,
      }
      move(this.position)
      // A glide that is stopped or replaced doesn't call its `onEnd`.
      if (part < 1) this.frame = requestAnimationFrame(step)
      else onEnd()
    }
    this.frame = requestAnimationFrame(step)
  }

  stop() {
    cancelAnimationFrame(this.frame)
  }
}
