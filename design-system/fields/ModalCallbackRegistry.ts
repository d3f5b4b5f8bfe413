/**
 * Keeps what a field hands to the screen that edits its value, for as long as that is open: routes
 * carry nothing but texts.
 */
export class ModalCallbackRegistry<Entry> {
  readonly callbacks = new Map<string, Entry>()
  counter = 0

  constructor(private readonly prefix: string) {}

  /** Gives the id that goes into the route. */
  register(entry: Entry): string {
    const id = `${this.prefix}_${Date.now()}_${this.counter++}`
    this.callbacks.set(id, entry)
    return id
  }

  get = (id: string): Entry | undefined => this.callbacks.get(id)

  clear(id: string) {
    this.callbacks.delete(id)
  }

  /** An entry answers once. */
  protected take(id: string): Entry | undefined {
    const entry = this.get(id)
    this.clear(id)
    return entry
  }
}
