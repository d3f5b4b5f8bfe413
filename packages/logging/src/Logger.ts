export type LogLevel = 'info' | 'warn' | 'error'

/** Titles are fixed English texts; what changes from entry to entry stands in the data. */
export type LogEntry = {
  level: LogLevel
  /** The class that writes. */
  name: string
  title: string
  data?: Readonly<Record<string, unknown>>
}

type Write = (title: string, data?: LogEntry['data']) => void
export type PackageLogger = Readonly<Record<LogLevel, Write>>

let record: (entry: LogEntry) => void = () => {}

/** The log of the libraries. They know neither app nor server, which say where entries go. */
export const Logger = {
  build(name: string): PackageLogger {
    const write =
      (level: LogLevel): Write =>
      (title, data) => {
        try {
          record({ level, name, title, data })
        } catch {
          // What is being done matters more than its log entry.
        }
      }
    return { info: write('info'), warn: write('warn'), error: write('error') }
  },

  /** Without it, entries are dropped. */
  recordWith(recorder: (entry: LogEntry) => void) {
    record = recorder
  },
}
