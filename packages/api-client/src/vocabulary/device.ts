/*
 * Lists the operating systems, apps and states of a device; the explicit name keeps the spelling
 * iOS for 'ios'.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const DeviceOS = defineEnum(['ios', 'android'], { iOS: 'ios' })
export type DeviceOS = EnumValue<typeof DeviceOS>

export const AppType = defineEnum(['rider', 'driver'])
export type AppType = EnumValue<typeof AppType>

export const DeviceStatus = defineEnum(['active', 'inactive'])
export type DeviceStatus = EnumValue<typeof DeviceStatus>
