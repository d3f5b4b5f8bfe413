/*
 * Shares one holder for the tracing context across the whole process.
 */
import { ContextPropagator } from './ContextPropagator'
import type { CrossServiceContext } from './CrossServiceContext'

const holder = new ContextPropagator<CrossServiceContext>()

export const CrossServiceContextPropagator = {
  runWithContext<Result>(context: CrossServiceContext, fn: () => Result): Result {
    return holder.runWithContext(context, fn)
  },

  getContext(): CrossServiceContext | undefined {
    return holder.getContext()
  },

  // Changes the current context object in place, so work sharing it sees the id; without a context
  // it does nothing.
  setOrganizationId(organizationId: string): void {
    const context = holder.getContext()
    if (context) context.organizationId = organizationId
  },
}
