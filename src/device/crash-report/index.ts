import * as Sentry from '@sentry/react-native'
import { isRunningInExpoGo } from 'expo'

import { toHint } from './toHint'
import type { CrashReporter } from './types'
import { withoutQueries } from './withoutQueries'

const isHosted = isRunningInExpoGo()
const navigation = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: !isHosted })

/**
 * On iPhones a second client below this one would note every call as well, its query beside the
 * address, and add that to reports after `withoutQueries` has seen the notes.
 */
const noSecondNotes = { enableNetworkBreadcrumbs: false }

export const crashReporter: CrashReporter = {
  init({ tags, ...options }) {
    Sentry.init({
      ...options,
      ...withoutQueries,
      ...noSecondNotes,
      enableAutoSessionTracking: true,
      enableNativeFramesTracking: !isHosted,
      integrations: [navigation],
      initialScope: { tags },
    })
  },
  setUser: (user) => Sentry.setUser(user),
  captureException: (error, context) => void Sentry.captureException(error, toHint(context)),
  captureMessage: (message, context) => void Sentry.captureMessage(message, context),
  followNavigation: (container) => navigation.registerNavigationContainer(container),
}
