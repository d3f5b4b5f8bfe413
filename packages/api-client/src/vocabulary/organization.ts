import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What an organisation's drivers sign in with. */
export const OrganizationDriverLoginType = defineEnum(['email', 'username', 'emailAndUsername'])
export type OrganizationDriverLoginType = EnumValue<typeof OrganizationDriverLoginType>

export const AuthProviderType = defineEnum(['phone', 'email'])
export type AuthProviderType = EnumValue<typeof AuthProviderType>

/** The lateness that on-time performance measures: the pickup's, or the request's relevant one. */
export const OTPBasis = defineEnum(['pickup', 'relevant'])
export type OTPBasis = EnumValue<typeof OTPBasis>

export const ProductivityMetric = defineEnum([
  'boardingsPerVehicleHour',
  'requestsPerVehicleHour',
  'requestsPerRevenueHour',
])
export type ProductivityMetric = EnumValue<typeof ProductivityMetric>

/** What an organisation is to a resource that another one shares with it. */
export const AccessRole = defineEnum(['fleetProvider', 'serviceProvider'])
export type AccessRole = EnumValue<typeof AccessRole>

export const OperationsDataModel = defineEnum(['group', 'recurringTrip', 'driver', 'vehicle'])
export type OperationsDataModel = EnumValue<typeof OperationsDataModel>
