/*
 * Tables that map an operation's name to an HTTP verb, a path template and, for some, a suffix
 * after `->`. A class takes a table through `defineOperations`, as `GlobalResource` does, and the
 * keys become its methods. Names in braces stand for the parts of a path that vary from call to
 * call. `as const` keeps the literal texts in the types, while `satisfies Routes` checks each
 * table without widening it.
 */
import type { Routes } from './routes'

/*
 * What only the operators' consoles do with resources that riders use as well. Nothing here is
 * called by the rider app.
 */

export const requestRoutes = {
  patchCancellation: 'PATCH requests/{id}/cancellation',
  rematch: 'POST requests/{id}/rematch',
  getVehicle: 'GET requests/{id}/vehicle',
  getInsights: 'GET requests/{id}/insights',
  reverseNoShow: 'POST requests/{id}/reverseNoShow',
  reverseCancellation: 'POST requests/{id}/reverseCancellation',
  editDropoff: 'POST requests/{id}/editDropoff',
  unmatch: 'POST requests/{id}/unmatch',
  reversePickup: 'POST requests/{id}/reversePickup',
  reverseDropoff: 'POST requests/{id}/reverseDropoff',
  dropoffAsap: 'POST requests/{id}/dropoffAsap',
  slotsComplete: 'POST requests/{id}/slots/{slotId}/complete',
  search: 'GET requests/search',
  getPaymentOptions: 'GET requests/{id}/paymentOptions',
  getRequestPolyline: 'GET requests/{id}/polyline',
  postRequestComment: 'POST requests/{id}/comments',
  listRequestComments: 'GET requests/{id}/comments',
  getTimeTravelTimeline: 'GET requests/{id}/timeTravel/timeline',
  getTimeTravelActivity: 'GET requests/{id}/timeTravel/activities',
} as const satisfies Routes

/**
 * `emailLogin` sits under `auth2`, the other routes under `auth`, so the prefix can't be factored
 * out of the table.
 */
export const authRoutes = {
  requestPasswordReset: 'POST auth/email/reset/request -> nothing',
  verifyPasswordReset: 'POST auth/email/reset/verify -> nothing',
  emailLogin: 'POST auth2/email/login',
  driverLogin: 'POST auth/driver/login',
  buildOrganizationToken: 'POST auth/token',
  buildSuperAdminToken: 'POST auth/token/superAdmin',
  getMetadata: 'GET auth/metadata',
  buildOrganizationTokenFromPhonePin: 'POST auth/rider/phonePin',
  riderPinLogin: 'POST auth/rider/pin/login',
} as const satisfies Routes

/**
 * Neither path has a placeholder, so an organisation can't be named in the path itself.
 */
export const workOsRoutes = {
  callbackAdmin: 'POST identity/workos/callback/admin',
  generateAdminPortalUrl: 'POST identity/workos/generateAdminPortalUrl',
} as const satisfies Routes

/**
 * The super admin routes that read or delete need two ids, the organisation's and the user's; the
 * one that adds has just the organisation's. `deleteOperationsData` is a POST despite its name,
 * unlike `deleteRiders`.
 */
export const organizationRoutes = {
  getConfiguration: 'GET organizations/{id}/configuration',
  patchConfiguration: 'PATCH organizations/{id}/configuration -> nothing',
  getBackupSettings: 'GET organizations/{id}/backupSettings',
  patchBackupSettings: 'PATCH organizations/{id}/backupSettings',
  getNotificationProviders: 'GET organizations/{id}/notificationProviders',
  deleteRiders: 'DELETE organizations/{id}/riders -> nothing',
  getSuperAdmin: 'GET organizations/{id}/superAdmins/{userId}',
  postSuperAdmin: 'POST organizations/{id}/superAdmins',
  delSuperAdmin: 'DELETE organizations/{id}/superAdmins/{userId} -> nothing',
  patchRiderAppSettings: 'PATCH organizations/{id}/riderAppSettings',
  deleteOperationsData: 'POST organizations/{id}/deleteOperationsData -> nothing',
} as const satisfies Routes

/**
 * `GlobalResource.listGlobalAppClientIds` calls `listGlobalApps` by name, so renaming that key
 * breaks it. Lookup by key has an extra `key/` segment, which keeps it apart from lookup by id.
 */
export const globalRoutes = {
  getServer: 'GET global/mobileApps/{mobileAppId}/server',
  getOrganizations: 'GET global/organizations',
  getOrganization: 'GET global/organizations/{id}',
  getOrganizationByKey: 'GET global/organizations/key/{key}',
  listGlobalApps: 'GET global/mobileApps',
  getGlobalApiInformation: 'GET global/regions',
  proxyFarovanWebhook: 'POST global/farovanWebhook -> nothing',
} as const satisfies Routes

/**
 * `getOrganization` uses the singular path and takes no id, whereas the other two organisation
 * lookups use the plural one with a value in the path.
 */
export const publicRoutes = {
  getOrganization: 'GET public/organization',
  getOrganizationByRouteParam: 'GET public/organizations/{param}',
  getOrganizationByKey: 'GET public/organizations/key/{key}',
  getMobileApp: 'GET public/mobileApps/{id}',
  listMobileApps: 'GET public/mobileApps -> data',
} as const satisfies Routes

/**
 * The user is `me` in these paths, so no user id is passed. The `{id}` in the representative and
 * representee routes names the other party, not the caller.
 */
export const userRoutes = {
  getIntercomHash: 'GET users/me/intercomHash',
  getMeDriver: 'GET users/me/driver',
  patchMeDriver: 'PATCH users/me/driver',
  getMeAdmin: 'GET users/me/admin',
  patchMeAdmin: 'PATCH users/me/admin',
  checkMeRiderConflict: 'POST users/me/rider/conflictCheck',
  patchMeRiderRepresentee: 'PATCH users/me/rider/representees/{id}',
  postMeRiderRepresentee: 'POST users/me/rider/representees',
  approveMeRiderRepresentative: 'POST users/me/rider/representatives/{id}/approve',
  leaveRiderGroup: 'DELETE users/me/rider/group',
} as const satisfies Routes

/**
 * Both routes read a single rider, named by id in the path.
 */
export const riderRoutes = {
  getSummary: 'GET riders/{id}/summary',
  getPhonePin: 'GET riders/{id}/phonePin',
} as const satisfies Routes
