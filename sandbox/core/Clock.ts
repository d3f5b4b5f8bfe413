/** The sandbox's time: the machine's or one that was asked for, moved ahead by whoever steers it. */
export class Clock {
  #ahead: number

  constructor(startTs = Date.now() / 1000) {
    this.#ahead = startTs - Date.now() / 1000
  }

  /** Unix seconds, as everywhere on the platform. */
  now() {
    return Math.floor(Date.now() / 1000 + this.#ahead)
  }

  advance(seconds: number) {
    this.#ahead += seconds
  }
}
