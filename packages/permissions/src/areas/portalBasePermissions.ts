import { PermissionType as P } from '../PermissionType'

/** What everyone needs who opens any part of the administration portal. */
export const portalBasePermissions = [
  P.GET_OWN_ORGANIZATION_CONFIGURATION,
  P.GET_OWN_ORGANIZATION,
  P.GET_OWN_ADMIN,
  P.GET_OWN_USER,
  P.GET_AUTOCOMPLETE_SUGGESTIONS,
  P.GET_REVERSE_GEOCODE,
  P.GET_PLACE_DETAILS,
]
