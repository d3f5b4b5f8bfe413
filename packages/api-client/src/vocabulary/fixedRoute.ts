/*
 * Lists the states that a route can be in.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RouteStatus = defineEnum(['enabled', 'disabled', 'archived'])
export type RouteStatus = EnumValue<typeof RouteStatus>
