import type { ReportLevel } from '@/device/crash-report/types'

import { SentryHelper } from './SentryHelper'

type LogOptions = {
  error?: unknown
  extra?: Record<string, unknown>
  tags?: Record<string, string>
  fingerprint?: string[]
}

/**
 * Reports what the app noticed to the crash-report service. The title is a fixed English text that
 * names the failed step ("Failed to …", "Error while …"). Callers never wait for it.
 */
export const Logger = {
  init: () => SentryHelper.init(),

  error: (title: string, options?: LogOptions) => Logger.capture(title, 'error', options),
  warn: (title: string, options?: LogOptions) => Logger.capture(title, 'warning', options),
  info: (title: string, options?: LogOptions) => Logger.capture(title, 'info', options),

  /** Dropped: such entries only serve a reader of the code. */
  debug: (_title: string, _options?: LogOptions) => undefined,

  capture(title: string, level: ReportLevel, { error, extra, tags, fingerprint }: LogOptions = {}) {
    const context = { level, extra, tags: { ...tags, logTitle: title }, fingerprint }
    if (error === undefined) SentryHelper.captureMessage(title, context)
    else SentryHelper.captureException(error, context)
  },

  setUser: (riderId: string, organization: { id: string; name: string }) =>
    SentryHelper.setUser(riderId, organization),
}
