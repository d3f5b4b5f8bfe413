import { makeAutoObservable, observable } from 'mobx'

/** What is picked in an open sheet, in that order, until it is confirmed or dropped. */
export class StagedChoice {
  /** A map tells each option apart what happens to it. */
  private readonly picked = observable.map<string, true>()

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  get values() {
    return [...this.picked.keys()]
  }

  has(value: string) {
    return this.picked.has(value)
  }

  start(values: readonly string[]) {
    this.picked.replace(values.map((value) => [value, true]))
  }

  choose(value: string) {
    this.start([value])
  }

  toggle(value: string) {
    if (!this.picked.delete(value)) this.picked.set(value, true)
  }
}
