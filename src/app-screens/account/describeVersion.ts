import type { AppConstants } from '@/app-core/configuration/types'

type Versions = Pick<
  AppConstants,
  'EDITION_VERSION' | 'APP_VERSION' | 'NATIVE_APP_VERSION' | 'NATIVE_BUILD_VERSION'
>

/** An app from a store also tells the native build that its present scripts run on. */
export function describeVersion({
  APP_VERSION,
  EDITION_VERSION = APP_VERSION,
  NATIVE_APP_VERSION,
  NATIVE_BUILD_VERSION,
}: Versions) {
  const version = `v${EDITION_VERSION}`
  return NATIVE_APP_VERSION && NATIVE_BUILD_VERSION
    ? `OTA ${version} • Native v${NATIVE_APP_VERSION}-${NATIVE_BUILD_VERSION}`
    : version
}
