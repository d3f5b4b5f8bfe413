import type { Organization } from '@quillon/api-client/records/organization'
import type { RiderAppSettings } from '@quillon/api-client/records/riderAppSettings'

import { Agency, type SignInRules, type World } from '../../core/World'

type Given = Partial<Organization> & { name: string; color: string }

/** Its initial on a round ground, carried in the address itself. */
function buildLogo(name: string, color: string) {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><rect width="96" height="96" rx="24" fill="${color}"/><path d="M14 70c14-12 26 6 40-6s20-8 28-6" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="6" stroke-linecap="round"/><text x="48" y="57" text-anchor="middle" font-family="Inter,Arial" font-weight="700" font-size="46" fill="#fff">${name[0]}</text></svg>`
  return `data:image/svg+xml;base64,${Buffer.from(picture).toString('base64')}`
}

/** Adds an organisation to the world. */
export function addAgency(
  world: World,
  { color, ...given }: Given,
  {
    signIn = {},
    riderAppSettings = {},
    region,
  }: {
    signIn?: Partial<SignInRules>
    riderAppSettings?: Partial<RiderAppSettings>
    region?: string
  } = {},
): Agency {
  const site = `https://example.org/${given.name.toLowerCase().replace(/\W+/g, '-')}`
  const logoUrl = buildLogo(given.name, color)
  const products = {
    ondemand: {
      brand: { photoUrl: logoUrl, name: given.name, aboutUrl: null },
      enabled: true,
      settings: { paymentsEnabled: true },
    },
  }
  const organization: Organization = {
    ...world.stamp(),
    metadata: {},
    products,
    morvaneSettings: products,
    paymentProviders: [],
    payoutProviders: [],
    faqUrl: `${site}/questions`,
    termsUrl: `${site}/terms`,
    privacyPolicyUrl: `${site}/privacy`,
    incidentReportingUrl: null,
    defaultLocale: 'en',
    defaultCountry: 'CA',
    defaultLanguage: 'en',
    additionalLanguages: ['fr', 'es'],
    featureFlags: [],
    isVisibleToRiderApp: true,
    isTestOnly: false,
    unitsOfDistance: 'km',
    startOfDayOffset: 0,
    currency: 'cad',
    timezone: 'America/Toronto',
    logoUrl,
    isExternalNumericRiderIdEnabled: false,
    isMaintenanceEnabled: false,
    blackoutWindow: null,
    otpBasis: 'pickup',
    callCenterConfig: {},
    organizationKey: null,
    driversLoginField: null,
    automaticOverrideLimitSeconds: 0,
    timeRulesBehaviour: null,
    phoneNumber: '+15145550100',
    riderAutoDeleteConfig: { autoDeletionType: 'never', autoDeletionDurationDays: null },
    ...given,
  }
  const agency = new Agency(
    world.clock,
    organization,
    {
      preventNewSignups: false,
      enableEmailAuthentication: true,
      enableCallForVerificationCode: true,
      ...signIn,
    },
    {
      restrictAccountCreationToAdminsOnly: false,
      accountListBlacklist: null,
      homeScreenTripMode: 'scheduledAndLeaveNow',
      reviewDisclaimer: {},
      ...riderAppSettings,
    },
    region,
  )
  world.agencies.push(agency)
  return agency
}
