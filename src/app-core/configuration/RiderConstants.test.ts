import { showAlert } from '@/device/alert'

import { RiderConstants } from './RiderConstants'
import type { EditionConfiguration } from './types'

jest.mock('@/device/alert')

const installedApp = {
  applicationId: 'com.example.rider',
  nativeVersion: '4.4.0',
  nativeBuildVersion: '310',
  osName: 'android',
  osVersion: '34',
}

const complete: Partial<EditionConfiguration> = {
  APP_NAME: 'Ferrow',
  MOBILE_APP_ID: 'id',
  API_HOST: 'https://api.example.com',
  SHOW_ALL_ORGANIZATIONS: false,
  AUTH_TYPE: 'standard',
  TRACK_MIXPANEL_EVENTS: true,
  APP_STORE_TITLE: 'Ferrow',
  PRIVACY_POLICY: 'https://example.com',
  BUILD_ENVIRONMENT: 'production',
  IS_E2E_TEST: false,
  eas: { projectId: 'project' },
}

const without = (...keys: (keyof EditionConfiguration)[]) =>
  Object.fromEntries(
    Object.entries(complete).filter(([key]) => !keys.includes(key as keyof EditionConfiguration)),
  )

const titleOf = (keys: string) =>
  `App is not correctly configured. "${keys}" keys are missing from configuration`

test.each([
  ['a complete standard edition', complete, undefined],
  ['missing keys', without('IS_E2E_TEST', 'API_HOST'), titleOf('API_HOST,IS_E2E_TEST')],
  ['single sign-on', { ...complete, AUTH_TYPE: 'sso' }, titleOf('SSO_PROVIDER_NAME,SSO_DOMAIN')],
  ['no sign-in kind', without('AUTH_TYPE'), titleOf('AUTH_TYPE,SSO_PROVIDER_NAME,SSO_DOMAIN')],
])('%s: alert %#', (_case, extras, title) => {
  const alert = jest.mocked(showAlert).mockClear()
  new RiderConstants({}, { appVersion: '4.4.1', installedApp, extras })
  expect(alert.mock.calls.map(([shown]) => shown)).toEqual(title ? [title] : [])
})

test('what the page injects comes before the packed configuration', () => {
  const { getConstants } = new RiderConstants(
    { __RIDER_APP_CONSTANTS__: { ...complete, APP_NAME: 'Other' } },
    { appVersion: '4.4.1', installedApp, extras: complete },
  )
  expect(getConstants).toMatchObject({
    APP_NAME: 'Other',
    APP_VERSION: '4.4.1',
    NATIVE_BUILD_VERSION: '310',
  })
})
