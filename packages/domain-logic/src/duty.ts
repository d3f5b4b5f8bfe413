import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const DutyStatus = defineEnum(['scheduled', 'inProgress', 'completed', 'cancelled'])
export type DutyStatus = EnumValue<typeof DutyStatus>
