import type { CrashReporter, ReportContext, ReportUser } from './types'

export type RecordedEvent = {
  error?: unknown
  message?: string
  context?: ReportContext
  user?: ReportUser
}

const kept = 100

/**
 * Stands in for the outside service when no address is set, and in tests: it keeps the last events
 * in memory, with the user they would name.
 */
export function makeRecordingReporter(): CrashReporter & { events: RecordedEvent[] } {
  const events: RecordedEvent[] = []
  let user: ReportUser | undefined
  const record = (event: RecordedEvent) => {
    events.push({ ...event, user })
    if (events.length > kept) events.shift()
  }
  return {
    events,
    init: () => undefined,
    setUser: (next) => (user = next),
    captureException: (error, context) => record({ error, context }),
    captureMessage: (message, context) => record({ message, context }),
    followNavigation: () => undefined,
  }
}
