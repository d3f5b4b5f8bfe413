import type { ReportContext } from './types'

/** How the service's clients want an error's context. */
export const toHint = ({ isCrash, ...captureContext }: ReportContext = { level: 'error' }) => ({
  captureContext,
  ...(isCrash && { mechanism: { type: 'generic', handled: false } }),
})
