import { createHash } from 'node:crypto'

/** Ids and codes that look random and come out the same for the same seed. */
export class Draws {
  #count = 0

  constructor(private readonly seed: string) {}

  #draw() {
    return createHash('sha256').update(`${this.seed}/${this.#count++}`).digest('hex')
  }

  uuid() {
    return this.#draw().replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*$/, '$1-$2-4$3-a$4-$5')
  }

  digits(length: number) {
    return String(parseInt(this.#draw().slice(0, 12), 16))
      .slice(-length)
      .padStart(length, '0')
  }
}
