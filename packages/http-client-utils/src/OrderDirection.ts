/*
 * Names the two sort directions that list queries accept: ASC and DESC.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const OrderDirection = defineEnum(['ASC', 'DESC'], { Ascending: 'ASC', Descending: 'DESC' })
export type OrderDirection = EnumValue<typeof OrderDirection>
