/*
 * Lists the causes, effects and severities of alerts and the kinds of entity they concern. Each
 * name is both a runtime object, which the schemas pass to `z.enum`, and a type of the same name.
 * A value missing here therefore fails validation, along with the stop or trip that carries the
 * alert.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * `as const` keeps the literal values; without it they would widen to `string`. Keys and values
 * can differ, as in `Other` and `OTHER_CAUSE`.
 */
export const GtfsAlertCause = {
  Accident: 'ACCIDENT',
  Construction: 'CONSTRUCTION',
  Demonstration: 'DEMONSTRATION',
  Holiday: 'HOLIDAY',
  Maintenance: 'MAINTENANCE',
  MedicalEmergency: 'MEDICAL_EMERGENCY',
  Other: 'OTHER_CAUSE',
  PoliceActivity: 'POLICE_ACTIVITY',
  Strike: 'STRIKE',
  TechnicalProblem: 'TECHNICAL_PROBLEM',
  Unknown: 'UNKNOWN_CAUSE',
  Weather: 'WEATHER',
} as const
export type GtfsAlertCause = EnumValue<typeof GtfsAlertCause>

export const GtfsAlertEffect = {
  AccessibilityIssue: 'ACCESSIBILITY_ISSUE',
  AdditionalService: 'ADDITIONAL_SERVICE',
  Detour: 'DETOUR',
  ModifiedService: 'MODIFIED_SERVICE',
  NoEffect: 'NO_EFFECT',
  NoService: 'NO_SERVICE',
  Other: 'OTHER_EFFECT',
  ReducedService: 'REDUCED_SERVICE',
  SignificantDelays: 'SIGNIFICANT_DELAYS',
  StopMoved: 'STOP_MOVED',
  Unknown: 'UNKNOWN_EFFECT',
} as const
export type GtfsAlertEffect = EnumValue<typeof GtfsAlertEffect>

/**
 * The members are in alphabetical order, so their position says nothing about rank.
 */
export const GtfsAlertSeverity = {
  Info: 'INFO',
  Severe: 'SEVERE',
  Unknown: 'UNKNOWN_SEVERITY',
  Warning: 'WARNING',
} as const
export type GtfsAlertSeverity = EnumValue<typeof GtfsAlertSeverity>

export const IRealtimeServiceAlertEntityType = defineEnum(['ROUTE', 'TRIP', 'STOP'])
export type IRealtimeServiceAlertEntityType = EnumValue<typeof IRealtimeServiceAlertEntityType>
