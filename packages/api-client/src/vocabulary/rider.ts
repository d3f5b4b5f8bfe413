import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RiderFraudLevel = defineEnum(['low', 'medium', 'high'])
export type RiderFraudLevel = EnumValue<typeof RiderFraudLevel>

export const RiderMetricType = defineEnum([
  'request',
  'charge',
  'estimate',
  'review',
  'onTimePerformance',
])
export type RiderMetricType = EnumValue<typeof RiderMetricType>

/** The state of the link between a rider and somebody who may book for them. */
export const RiderRepresentativeStatus = defineEnum(['active', 'archived', 'pending'])
export type RiderRepresentativeStatus = EnumValue<typeof RiderRepresentativeStatus>

/** How a rider names the person to represent. */
export const IRiderMeRepresenteeLookupMethod = defineEnum([
  'phoneNumber',
  'email',
  'riderId',
  'none',
])
export type IRiderMeRepresenteeLookupMethod = EnumValue<typeof IRiderMeRepresenteeLookupMethod>

export const riderSensitiveFields = [{ field: 'email' }] as const
