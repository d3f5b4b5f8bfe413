import type { LiveNumber } from './types'

type Follow = (value: number) => number

const toTransform = (y: number) => `translateY(${y}px)`

/**
 * Carries elements along: at once, or in a glide that the browser draws by itself. A follower's
 * path must be even between the ends of a glide.
 */
export class MovingNumber implements LiveNumber {
  private followers = new Map<HTMLElement, Follow>()
  private glides: Animation[] = []
  private start: number

  constructor(private end: number) {
    this.start = end
  }

  /** What is on screen now, also in the middle of a glide. */
  get = () => {
    const [glide] = this.glides
    const progress = glide?.effect?.getComputedTiming().progress ?? 1
    return this.start + (this.end - this.start) * progress
  }

  follow(element: HTMLElement, follow: Follow) {
    this.followers.set(element, follow)
    element.style.transform = toTransform(follow(this.end))
    return () => void this.followers.delete(element)
  }

  set(value: number) {
    this.stop()
    this.start = this.end = value
    for (const [element, follow] of this.followers) {
      element.style.transform = toTransform(follow(value))
    }
  }

  /** Calls back unless something else moves it first. */
  glideTo(value: number, duration: number, onEnd: () => void) {
    const start = this.get()
    this.set(value)
    this.start = start
    this.glides = [...this.followers].map(([element, follow]) =>
      element.animate(
        [start, value].map((end) => ({ transform: toTransform(follow(end)) })),
        { duration, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' },
      ),
    )
    const [first] = this.glides
    if (first) first.onfinish = () => this.finish(onEnd)
    else onEnd()
  }

  private finish(onEnd: () => void) {
    this.glides = []
    this.start = this.end
    onEnd()
  }

  private stop() {
    for (const glide of this.glides) glide.cancel()
    this.glides = []
  }
}
