import { sandboxSettings } from '../../sandbox/page/sandboxSettings'

/** The edition that unit tests of the app run as. Loaded before any module of the app. */
Object.assign(globalThis, {
  __RIDER_APP_CONSTANTS__: {
    ...sandboxSettings('http://localhost:4000'),
    APP_NAME: 'Ferrow',
    SHOW_ALL_ORGANIZATIONS: false,
    AUTH_TYPE: 'standard',
    TRACK_MIXPANEL_EVENTS: true,
    APP_STORE_TITLE: 'Ferrow',
    IS_E2E_TEST: true,
    BUILD_ENVIRONMENT: 'testing',
  },
})
