/**
 * What makes this agency's edition of the app. Addresses and keys of outside services are settings:
 * `setting(name)` reads one from the environment at build time, and one that isn't set is missing
 * from the configuration, which the app says at its start.
 */
module.exports = (setting) => ({
  name: 'Ferrow',
  slug: 'rider-ferrow-production',
  owner: 'quillon',
  scheme: 'ferrow',
  version: '4.4.1',
  runtimeVersion: '4.4',
  buildNumber: 6028377,
  applicationId: 'com.quillon.platform.rider.ferrow',

  /** Read by the running app. */
  configuration: {
    APP_NAME: 'Ferrow',
    MOBILE_APP_ID: setting('MOBILE_APP_ID'),
    API_HOST: setting('API_HOST'),
    SHOW_ALL_ORGANIZATIONS: false,
    LOCALES: 'en-US',
    AUTH_TYPE: 'standard',
    TRACK_MIXPANEL_EVENTS: true,
    APP_STORE_TITLE: 'Ferrow - Ferrow Transit',
    COPYRIGHT_HOLDER: 'Ferrow Transit',
    PRIVACY_POLICY: setting('PRIVACY_POLICY'),
    IS_E2E_TEST: false,
    BUILD_ENVIRONMENT: 'production',
    eas: setting('UPDATE_PROJECT_ID') && { projectId: setting('UPDATE_PROJECT_ID') },
    LEGACY_LINK_BASE: setting('LEGACY_LINK_BASE'),
    WEB_HOST: setting('WEB_HOST'),
    LYFT_DOMAIN: setting('LYFT_DOMAIN'),
    UBER_DOMAIN: setting('UBER_DOMAIN'),
    STORE_HOST: setting('STORE_HOST'),
    STORE_LOOKUP_ADDRESS: setting('STORE_LOOKUP_ADDRESS'),
    TRUSTED_HOST_SUFFIXES: setting('TRUSTED_HOST_SUFFIXES')?.split(','),
    PLATFORM_HOSTS: setting('PLATFORM_HOSTS')?.split(','),
    CRASH_REPORT_ADDRESS: setting('CRASH_REPORT_ADDRESS'),
    DEVELOPMENT_MOBILE_APP_IDS: setting('DEVELOPMENT_MOBILE_APP_IDS')?.split(','),
    ANALYTICS_ENDPOINT: setting('ANALYTICS_ENDPOINT'),
    ANALYTICS_TOKEN: setting('ANALYTICS_TOKEN'),
    STAFF_EMAIL_DOMAIN: setting('STAFF_EMAIL_DOMAIN'),
    TAVRO_TERMS_OF_USE: setting('TAVRO_TERMS_OF_USE'),
    TAVRO_PRIVACY_POLICY: setting('TAVRO_PRIVACY_POLICY'),
    RECAPTCHA_SITE_KEY: setting('RECAPTCHA_SITE_KEY'),
    RECAPTCHA_SCRIPT: setting('RECAPTCHA_SCRIPT'),
    RECAPTCHA_BASE_URL: setting('RECAPTCHA_BASE_URL'),
    GUIDE_PICTURES: setting('GUIDE_PICTURES')?.split(','),
    MAP_STYLE_URL: setting('MAP_STYLE_URL'),
  },
})
