/*
 * Gives the feature names as a run-time value and as a type derived from it.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What a case-management product can offer. */
export const OrviaFeature = defineEnum([
  'activityFeed',
  'activityLog',
  'appointments',
  'forms',
  'groups',
  'letters',
  'timer',
  'objectLinks',
])
export type OrviaFeature = EnumValue<typeof OrviaFeature>
