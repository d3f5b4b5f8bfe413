import { bool, choice, closed, type Fields, list, nullable, open, str } from '../builders/schemas'

/** An edition of the rider app with its organisations, as far as anyone may know of them. */
export const mobileApp = (ownFields: Fields, organizationFields: Fields = {}) =>
  closed({
    'id*': str(),
    ...ownFields,
    deepLinkUrl: str({ nullable }),
    'terms*': closed({ 'termsOfUseUrl*': str(), 'privacyPolicyUrl*': str() }),
    'linkedOrganizations*': list(
      closed({
        'id*': str(),
        'name*': str(),
        'termsOfUseUrl*': str(),
        'privacyPolicyUrl*': str(),
        ...organizationFields,
        enableCallForVerificationCode: bool(),
        enableEmailAuthentication: bool(),
        'preventNewSignups*': bool(),
        logoUrl: str({ nullable }),
        phoneNumber: str({ nullable }),
        defaultCountry: str({ nullable }),
        featureFlags: list(str()),
      }),
    ),
    androidBundleId: str(),
    iosBundleId: str(),
    clientId: str(),
    firebaseIdentifiers: open({ 'android*': str(), 'ios*': str() }, { nullable }),
    appStoreTitle: str({ nullable }),
    ssoConfig: open({ 'domain*': str(), 'providerName*': str() }, { nullable }),
    theme: open(
      {
        backgroundColor: str(),
        splashScreenColor: str(),
        splashScreenImage: choice(['appIcon', 'loginLogo']),
        config: str(),
      },
      { nullable },
    ),
    deepLinkDomain: str({ nullable }),
    easProjectId: str({ nullable }, "the update service's project id"),
    locales: list(str(), { nullable }),
    urlScheme: str({ nullable }),
  })
