/** The platform's record that an address answers with, `*` standing for an id. */
const records: Readonly<Record<string, string>> = {
  '/organizations/*/riderAppSettings': 'RiderAppSettings',
  '/paymentMethodTypes': 'PaymentMethodType',
  '/promoAllocations': 'PromoAllocation',
  '/requests': 'Request',
  '/requests/*': 'Request',
  '/requests/*/currentRoute': 'CurrentRequestRoute',
  '/requests/*/tip': 'Tip',
  '/requests/*/vehicleLocation': 'RequestLastVehicleLocation',
  '/reviews': 'Review',
  '/riderOnboardingFlow': 'RiderOnboardingFlow',
  '/riders/*/addressSuggestions': 'AddressLocationPair',
  '/services': 'Service',
  '/stops': 'Stop',
  '/stops/*': 'Stop',
  '/ticketInstances': 'TicketInstance',
  '/ticketInstances/*': 'TicketInstance',
  '/tipPolicies/*': 'TipPolicy',
  '/users/me/rider': 'RiderMeResponse',
  '/vehicles/*': 'Vehicle',
  '/zones': 'Zone',
}

/**
 * Matches ids in lower-case hex, as the draws produce them. The `g` flag is needed for paths that
 * hold more than one id.
 */
const id = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/g

export const recordOf = (pathname: string): string | undefined =>
  records[pathname.replace('/v1', '').replace(id, '*')]
