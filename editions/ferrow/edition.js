/**
 * What makes this agency's edition of the app. Addresses and keys of outside services are settings:
 * `setting(name, without)` reads one from the environment at build time. The build tells which aren't
 * set, and what happens without them.
 */
module.exports = (setting) => ({
  /** Stands under the app's icon. */
  name: 'Ferrow',
  /** The app's project, and the account that it belongs to, at the build and update service. */
  slug: 'rider-ferrow-production',
  owner: 'quillon',
  /** Begins the app's own links: ferrow://trips. No other app on the phone may have the same. */
  scheme: 'ferrow',
  /**
   * What riders and stores see. Raise it with each release, and the one in `package.json`: by that the
   * platform knows apps that are out of date, and asks their riders to update.
   */
  version: '4.4.1',
  /** An update over the air reaches only apps of the same one. Raise it when a phone's project changes. */
  runtimeVersion: '4.4',
  /** The stores refuse an upload whose number isn't higher than the last one's. */
  buildNumber: 6028377,
  /** How both stores know the app. It can't be changed after the first release. */
  applicationId: 'com.quillon.platform.rider.ferrow',

  /** Read by the running app. */
  configuration: {
    /** What the app calls itself in its texts. */
    APP_NAME: 'Ferrow',
    /** The app's id at the platform, which decides whose transit services it lists. */
    MOBILE_APP_ID: setting('MOBILE_APP_ID', 'nobody can sign in'),
    /** Scheme and host of the platform: "https://api.example.org". */
    API_HOST: setting('API_HOST', 'nobody can sign in'),
    /** True lists the transit services of all agencies. */
    SHOW_ALL_ORGANIZATIONS: false,
    /**
     * "standard": riders sign in with a code. "sso": at an identity service, of which two more values
     * tell here: SSO_PROVIDER_NAME and SSO_DOMAIN.
     */
    AUTH_TYPE: 'standard',
    /** Must be there, and changes nothing: each transit service decides at the platform. */
    TRACK_MIXPANEL_EVENTS: true,
    /** The app's name in the stores. */
    APP_STORE_TITLE: 'Ferrow - Ferrow Transit',
    /** Stands after the year under the menu. */
    COPYRIGHT_HOLDER: 'Ferrow Transit',
    PRIVACY_POLICY: setting('PRIVACY_POLICY', 'the app complains at each start'),
    /** True only where tests press the buttons. */
    IS_E2E_TEST: false,
    /** "production", "staging" or "testing". */
    BUILD_ENVIRONMENT: 'production',
    eas: setting(
      'UPDATE_PROJECT_ID',
      'the app complains at each start, and phones get no notifications',
    ) && { projectId: setting('UPDATE_PROJECT_ID') },

    /** Addresses of the app's own, without a path: "https://app.example.org". */
    LEGACY_LINK_BASE: setting('LEGACY_LINK_BASE', 'links in e-mails don’t open the app'),
    WEB_HOST: setting('WEB_HOST', 'no payment can be confirmed at a bank'),

    /** The card processor: where its script lies, its web site, and the app's id for an iPhone's wallet. */
    CARD_PROCESSOR_SCRIPT_HOST: setting(
      'CARD_PROCESSOR_SCRIPT_HOST',
      'no payment can be confirmed at a bank, and no card be added in browsers',
    ),
    CARD_PROCESSOR_SITE: setting(
      'CARD_PROCESSOR_SITE',
      'banks may refuse to confirm a payment on phones',
    ),
    WALLET_MERCHANT_ID: setting(
      'WALLET_MERCHANT_ID',
      'cards can’t be added from an iPhone’s wallet',
    ),

    /** Web domains of firms that carry some rides. */
    LYFT_DOMAIN: setting('LYFT_DOMAIN'),
    UBER_DOMAIN: setting('UBER_DOMAIN'),

    /** Where the stores tell of the app's newest version. */
    STORE_HOST: setting('STORE_HOST', 'an old Android app doesn’t lead to its update'),
    STORE_LOOKUP_ADDRESS: setting(
      'STORE_LOOKUP_ADDRESS',
      'an old iPhone app doesn’t lead to its update',
    ),

    /** Endings of the platform's host names, such as ".example.org", with commas between them. */
    TRUSTED_HOST_SUFFIXES: setting(
      'TRUSTED_HOST_SUFFIXES',
      'agencies on another host of the platform can’t be used',
    )?.split(','),
    /** Offered on the developers' own screen. */
    PLATFORM_HOSTS: setting('PLATFORM_HOSTS')?.split(','),

    /** The crash-report service, and the application ids whose reports aren't riders'. */
    CRASH_REPORT_ADDRESS: setting('CRASH_REPORT_ADDRESS', 'nobody hears of crashes'),
    DEVELOPMENT_MOBILE_APP_IDS: setting('DEVELOPMENT_MOBILE_APP_IDS')?.split(','),

    /** The analytics service, and whose e-mail addresses count as staff there. */
    ANALYTICS_ENDPOINT: setting('ANALYTICS_ENDPOINT'),
    ANALYTICS_TOKEN: setting('ANALYTICS_TOKEN'),
    STAFF_EMAIL_DOMAIN: setting('STAFF_EMAIL_DOMAIN'),

    /** Pages that stand in where a transit service names none. */
    TAVRO_TERMS_OF_USE: setting('TAVRO_TERMS_OF_USE', 'some riders can’t read the terms of use'),
    TAVRO_PRIVACY_POLICY: setting('TAVRO_PRIVACY_POLICY'),
    /** A web form for comments; with it the menu has such an entry. */
    COMMENTS_FORM: setting('COMMENTS_FORM'),

    /** The check that it is a person who wants another code: its key, its script, and the address that the key is for. */
    RECAPTCHA_SITE_KEY: setting('RECAPTCHA_SITE_KEY', 'nobody can have a code sent again'),
    RECAPTCHA_SCRIPT: setting('RECAPTCHA_SCRIPT', 'nobody can have a code sent again'),
    RECAPTCHA_BASE_URL: setting('RECAPTCHA_BASE_URL', 'nobody can have a code sent again'),

    /** Addresses of six pictures, with commas between them. */
    GUIDE_PICTURES: setting('GUIDE_PICTURES', 'the guide for new riders has no pictures')?.split(
      ',',
    ),
    /** The style of the browser's map. */
    MAP_STYLE_URL: setting('MAP_STYLE_URL', 'browsers show no map'),
  },
})
