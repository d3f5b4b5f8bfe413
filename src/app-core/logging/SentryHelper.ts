import { crashReporter as service } from '@/device/crash-report'
import { makeRecordingReporter } from '@/device/crash-report/recordingReporter'
import type { ReportContext } from '@/device/crash-report/types'
import { installedApp } from '@/device/installed-app'
import { OsType } from '@/device/platform-kind'

import { sanitizeError } from './sanitizeError'
import { Constants } from '../configuration/Constants'

const {
  APP_ID,
  APP_NAME,
  APP_VERSION,
  CRASH_REPORT_ADDRESS,
  DEVELOPMENT_MOBILE_APP_IDS = [],
  NATIVE_APP_VERSION,
  NATIVE_BUILD_VERSION,
} = Constants

/** Keeps the reports of a build that names no service, so that they can still be looked at. */
export const recordingReporter = makeRecordingReporter()

const reporter = CRASH_REPORT_ADDRESS ? service : recordingReporter

export const baseSentryConfig = {
  release: APP_VERSION,
  tracesSampleRate: 0.5,
  ignoreErrors: [
    'Network Error',
    'Network request failed',
    /network is offline/i,
    /timeout of \d+ms exceeded/i,
    'BulkEstimatesError',
    'RateLimitError:',
    'This account is not registered',
  ],
}

export const SentryHelper = {
  init() {
    reporter.init({
      ...baseSentryConfig,
      dsn: CRASH_REPORT_ADDRESS ?? '',
      environment:
        APP_ID && DEVELOPMENT_MOBILE_APP_IDS.includes(APP_ID) ? 'development' : 'production',
      tags: {
        os: `${installedApp.osName || 'test'} ${installedApp.osVersion}`.trim(),
        isMobileApp: installedApp.osName !== OsType.Web,
        nativeVersion: NATIVE_APP_VERSION,
        otaVersion: APP_VERSION,
        buildVersion: NATIVE_BUILD_VERSION,
        appName: APP_NAME,
        mobileAppId: APP_ID,
      },
    })
  },

  setUser(id: string, organization: { id: string; name: string }) {
    reporter.setUser({
      id,
      extra: { organizationId: organization.id, organizationName: organization.name },
    })
  },

  captureException(error: unknown, context?: ReportContext) {
    reporter.captureException(sanitizeError(error), context)
  },

  /** Reports an error as one that nothing has caught. */
  captureCrash: (error: unknown) =>
    SentryHelper.captureException(error, { level: 'error', isCrash: true }),

  captureMessage(message: string, context?: ReportContext) {
    reporter.captureMessage(message, context)
  },

  followNavigation: (container: unknown) => reporter.followNavigation(container),
}
