import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** How a service sets the time windows of scheduled requests. */
export const ScheduledRequestFlexWindowType = defineEnum([
  'automaticUsingSearchFlex',
  'manualWithNegotiation',
])
export type ScheduledRequestFlexWindowType = EnumValue<typeof ScheduledRequestFlexWindowType>

/** How the pickup of an arrive-by request is bounded: by the detour, or by a window of its own. */
export const ArriveByPickupConstraintType = defineEnum(['detour', 'window'])
export type ArriveByPickupConstraintType = EnumValue<typeof ArriveByPickupConstraintType>

/** Whether walking legs are drawn as straight lines or along a route. */
export const WalkingDirectionsStrategy = defineEnum(['straightLine', 'routeBased'])
export type WalkingDirectionsStrategy = EnumValue<typeof WalkingDirectionsStrategy>

export function usesGuaranteedWindows(settings: {
  scheduledRequestFlexWindowType?: ScheduledRequestFlexWindowType | null
}): boolean {
  return (
    settings.scheduledRequestFlexWindowType === ScheduledRequestFlexWindowType.ManualWithNegotiation
  )
}
