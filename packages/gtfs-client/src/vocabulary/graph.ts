/*
 * Names the states of a build and the status and type of a graph. Spelling counts: `cancelled` has
 * two l's here, unlike `CANCELED` in the realtime states.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const GraphBuildStatus = defineEnum([
  'queued',
  'inProgress',
  'completed',
  'failed',
  'cancelled',
])
export type GraphBuildStatus = EnumValue<typeof GraphBuildStatus>

export const GraphStatus = defineEnum(['enabled', 'disabled'])
export type GraphStatus = EnumValue<typeof GraphStatus>

export const GraphType = defineEnum(['production', 'test', 'demo'])
export type GraphType = EnumValue<typeof GraphType>
