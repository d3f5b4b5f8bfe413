/*
 * Holds the closed string sets for vehicles, their ownership and their inspections, each exported
 * under one name as a runtime enum and the type derived from it.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const VehicleStatus = defineEnum(['active', 'archived'])
export type VehicleStatus = EnumValue<typeof VehicleStatus>

/**
 * Shares just 'active' with VehicleStatus: 'archived' is no value here, and 'sold' is none there.
 */
export const VehicleAssetStatus = defineEnum([
  'active',
  'inactive',
  'inMaintenance',
  'outOfService',
  'sold',
])
export type VehicleAssetStatus = EnumValue<typeof VehicleAssetStatus>

export const VehicleType = defineEnum(['sedan', 'minivan', 'passengerVan', 'bus'])
export type VehicleType = EnumValue<typeof VehicleType>

export const VehicleFuelType = defineEnum(['gas', 'electric', 'hybrid'])
export type VehicleFuelType = EnumValue<typeof VehicleFuelType>

export const VehicleOwner = defineEnum(['organization', 'user'])
export type VehicleOwner = EnumValue<typeof VehicleOwner>

export const VehicleInspectionType = defineEnum(['preDuty', 'postDuty'])
export type VehicleInspectionType = EnumValue<typeof VehicleInspectionType>

/**
 * Holds the same two strings as VehicleStatus but is declared separately, so either list can
 * change alone.
 */
export const VehicleInspectionTemplateStatus = defineEnum(['active', 'archived'])
export type VehicleInspectionTemplateStatus = EnumValue<typeof VehicleInspectionTemplateStatus>
