import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The families of figures that the metrics operation can be asked for. */
export const OrviaMetricType = defineEnum(['cases', 'assignment', 'groupMemberships'])
export type OrviaMetricType = EnumValue<typeof OrviaMetricType>
