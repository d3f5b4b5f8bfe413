export type ReportLevel = 'error' | 'warning' | 'info'

export type ReportContext = {
  level: ReportLevel
  extra?: Record<string, unknown>
  tags?: Record<string, string>
  fingerprint?: string[]
  /** Counts as an error that nothing has caught. */
  isCrash?: boolean
}

export type ReportOptions = {
  /** The project's address; without one nothing leaves the device. */
  dsn: string
  release: string
  environment: string
  tracesSampleRate: number
  ignoreErrors: (string | RegExp)[]
  tags: Record<string, string | boolean>
}

export type ReportUser = { id: string; extra: Record<string, string> }

/** The outside service that collects crash reports and traces. */
export type CrashReporter = {
  init: (options: ReportOptions) => void
  setUser: (user: ReportUser) => void
  captureException: (error: unknown, context?: ReportContext) => void
  captureMessage: (message: string, context?: ReportContext) => void
  /** Lets the client follow screen changes of the router's navigation container. */
  followNavigation: (container: unknown) => void
}
