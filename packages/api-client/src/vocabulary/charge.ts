import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** A parent charge stands for its children. */
export const GroupChargeType = defineEnum(['parent', 'child'])
export type GroupChargeType = EnumValue<typeof GroupChargeType>
