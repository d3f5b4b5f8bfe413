/** The sandbox's time: the machine's, moved ahead by whoever steers it. */
export class Clock {
  #ahead = 0

  /** Unix seconds, as everywhere on the platform. */
  now() {
    return Math.floor(Date.now() / 1000 + this.#ahead)
  }

  advance(seconds: number) {
    this.#ahead += seconds
  }
}
