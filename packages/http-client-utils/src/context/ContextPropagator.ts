import { nodeModule } from '../nodeModule'

/**
 * Holds a value for a chain of asynchronous work. Only a server runtime can follow such a chain; on
 * phones and in browsers nothing is ever current.
 */
export class ContextPropagator<Context extends object> {
  private readonly store

  constructor() {
    const hooks = nodeModule('async_hooks')
    this.store = hooks && new hooks.AsyncLocalStorage<Context>()
  }

  runWithContext<Result>(context: Context, fn: () => Result): Result {
    return this.store ? this.store.run(context, fn) : fn()
  }

  getContext(): Context | undefined {
    return this.store?.getStore()
  }
}
