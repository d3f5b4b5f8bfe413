/**
 * The platform's words, its records and the clients that ask it. The app imports the leaf modules
 * instead, because a bundler keeps whatever an index passes on.
 */
export type * from './records'
export * from './client'
export * from './vocabulary'

export { Currency } from '@quillon/currency'
export {
  AccessibilityFeature,
  AccessibilitySetting,
  ArriveByPickupConstraintType,
  ChargeStatus,
  DiscountType,
  DutyStatus,
  MatchingEndpoint,
  PaymentMethodBrand,
  RequestIntentType,
  RequestRecurrenceStatus,
  RequestStatus,
  RiderType,
  SlotStatus,
  SlotType,
  StripeCardBrand,
  TimeRuleDays,
  TripGroupDirection,
  TripGroupSlotType,
  WalkingDirectionsStrategy,
  ZoneDirection,
  ZoneType,
} from '@quillon/domain-logic'
export { Language, LanguageLocaleMap, LocaleLanguageMap } from '@quillon/localization'
export * from '@quillon/permissions'
export * from '@quillon/service-descriptions'
