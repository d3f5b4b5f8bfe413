/*
 * Vocabularies for the cause, effect and severity of an alert on a journey. The upper-case values
 * are spelled as in GTFS Realtime service alerts, while the second argument gives each one a
 * Pascal-case member name for use in code. A new value therefore needs an entry in both the list
 * and the map to follow the same pattern.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const JourneyAlertCause = defineEnum(
  [
    'ACCIDENT',
    'CONSTRUCTION',
    'DEMONSTRATION',
    'HOLIDAY',
    'MAINTENANCE',
    'MEDICAL_EMERGENCY',
    'OTHER_CAUSE',
    'POLICE_ACTIVITY',
    'STRIKE',
    'TECHNICAL_PROBLEM',
    'UNKNOWN_CAUSE',
    'WEATHER',
  ],
  {
    Accident: 'ACCIDENT',
    Construction: 'CONSTRUCTION',
    Demonstration: 'DEMONSTRATION',
    Holiday: 'HOLIDAY',
    Maintenance: 'MAINTENANCE',
    MedicalEmergency: 'MEDICAL_EMERGENCY',
    OtherCause: 'OTHER_CAUSE',
    PoliceActivity: 'POLICE_ACTIVITY',
    Strike: 'STRIKE',
    TechnicalProblem: 'TECHNICAL_PROBLEM',
    UnknownCause: 'UNKNOWN_CAUSE',
    Weather: 'WEATHER',
  },
)
export type JourneyAlertCause = EnumValue<typeof JourneyAlertCause>

/**
 * `NO_EFFECT` states that service is unaffected, whereas `UNKNOWN_EFFECT` leaves the effect open,
 * so the two must not be merged.
 */
export const JourneyAlertEffect = defineEnum(
  [
    'ACCESSIBILITY_ISSUE',
    'ADDITIONAL_SERVICE',
    'DETOUR',
    'MODIFIED_SERVICE',
    'NO_EFFECT',
    'NO_SERVICE',
    'OTHER_EFFECT',
    'REDUCED_SERVICE',
    'SIGNIFICANT_DELAYS',
    'STOP_MOVED',
    'UNKNOWN_EFFECT',
  ],
  {
    AccessibilityIssue: 'ACCESSIBILITY_ISSUE',
    AdditionalService: 'ADDITIONAL_SERVICE',
    Detour: 'DETOUR',
    ModifiedService: 'MODIFIED_SERVICE',
    NoEffect: 'NO_EFFECT',
    NoService: 'NO_SERVICE',
    OtherEffect: 'OTHER_EFFECT',
    ReducedService: 'REDUCED_SERVICE',
    SignificantDelays: 'SIGNIFICANT_DELAYS',
    StopMoved: 'STOP_MOVED',
    UnknownEffect: 'UNKNOWN_EFFECT',
  },
)
export type JourneyAlertEffect = EnumValue<typeof JourneyAlertEffect>

/**
 * The list is alphabetical, not ranked: `SEVERE` stands before `WARNING`, so a position in it
 * can't be used to compare severities. The member for `UNKNOWN_SEVERITY` is plain `Unknown`,
 * unlike `UnknownCause` and `UnknownEffect`.
 */
export const JourneyAlertSeverityLevel = defineEnum(
  ['INFO', 'SEVERE', 'UNKNOWN_SEVERITY', 'WARNING'],
  { Info: 'INFO', Severe: 'SEVERE', Unknown: 'UNKNOWN_SEVERITY', Warning: 'WARNING' },
)
export type JourneyAlertSeverityLevel = EnumValue<typeof JourneyAlertSeverityLevel>
