/*
 * Holds the vocabulary by which fare-rule data names its conditions, modifiers, rules and options.
 * The condition and modifier schemas use these values as literal tags, so changing a value makes
 * data that carries the old word fail to parse, while renaming a key affects code alone. Most
 * names are declared twice, as a value and as a type, and one import brings in both.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The words of the fare-rule data, in which a service's fares are configured. */
export const ConditionType = {
  Time: 'TIME',
  PaymentMethod: 'PAYMENT_METHOD',
  Or: 'OR',
  Distance: 'DISTANCE',
  ZoneRoute: 'ZONE_ROUTE',
  RiderCount: 'RIDER_COUNT',
  WithinZoneTravel: 'WITHIN_ZONE_TRAVEL',
  Services: 'SERVICES',
  HasFarePass: 'HAS_FARE_PASS',
  HasPromo: 'HAS_PROMO',
  RideCount: 'RIDE_COUNT',
  DayCount: 'DAY_COUNT',
  CustomField: 'CUSTOM_FIELD',
  RiderComposition: 'RIDER_COMPOSITION',
  Multimodal: 'MULTIMODAL',
  CumulativeFare: 'CUMULATIVE_FARE',
  CalendarDate: 'CALENDAR_DATE',
} as const
export type ConditionType = EnumValue<typeof ConditionType>

/**
 * `as const` keeps each value a literal. Widened to `string`, the tags would no longer let the
 * compiler narrow a modifier by its `type`.
 */
export const ModifierType = {
  RiderType: 'RIDER_TYPE',
  ExplicitFares: 'EXPLICIT_FARES',
  RiderIndex: 'RIDER_INDEX',
  RiderIndexTiers: 'RIDER_INDEX_TIERS',
} as const
export type ModifierType = EnumValue<typeof ModifierType>

/**
 * Rules are tagged in the data with exactly these words, as in 'ChargeFirstNRiders', unlike the
 * upper-case tags of conditions and modifiers.
 */
export const RuleType = defineEnum([
  'Dependants',
  'FreeRiders',
  'ChargeFirstNRiders',
  'ZoneTravel',
  'HubSpoke',
  'External',
  'RiderTypeConstraint',
  'AccessibilityFeatures',
  'DayCountConstraint',
  'ChargedCountDiscount',
  'RiderTypeCountDiscount',
  'FareRounding',
])
export type RuleType = EnumValue<typeof RuleType>

/**
 * The keys differ from the stored words, so code should compare with `DistanceUnit.Miles` and not
 * with the key's own text.
 */
export const DistanceUnit = { Meters: 'METERS', Miles: 'MILES' } as const
export type DistanceUnit = EnumValue<typeof DistanceUnit>

export const DistanceStrategy = {
  StraightLine: 'STRAIGHT_LINE',
  RouteBased: 'ROUTE_BASED',
} as const
export type DistanceStrategy = EnumValue<typeof DistanceStrategy>

export const RoundingStrategy = defineEnum(['NearestHundred'])
export type RoundingStrategy = EnumValue<typeof RoundingStrategy>

/** What becomes of dependants who travel without a rider to depend on. */
export const DependantOnlyBehavior = {
  Forbidden: 'FORBIDDEN',
  KeepOriginalFares: 'KEEP_ORIGINAL_FARES',
  AlwaysFree: 'ALWAYS_FREE',
} as const
export type DependantOnlyBehavior = EnumValue<typeof DependantOnlyBehavior>

export const TimePeriod = defineEnum(['CalendarYear', 'CalendarMonth', 'CalendarWeek'])
export type TimePeriod = EnumValue<typeof TimePeriod>
