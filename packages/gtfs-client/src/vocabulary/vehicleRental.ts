/*
 * Names the forms and propulsion types of rental vehicles, as values and as types.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/**
 * Scooters have three separate values, so a check for `SCOOTER` alone misses the seated and
 * standing ones. Bicycles and cargo bicycles are separate too.
 */
export const VehicleRentalFormFactor = defineEnum([
  'BICYCLE',
  'CAR',
  'CARGO_BICYCLE',
  'MOPED',
  'OTHER',
  'SCOOTER',
  'SCOOTER_SEATED',
  'SCOOTER_STANDING',
])
export type VehicleRentalFormFactor = EnumValue<typeof VehicleRentalFormFactor>

export const VehicleRentalPropulsionType = defineEnum([
  'COMBUSTION',
  'COMBUSTION_DIESEL',
  'ELECTRIC',
  'ELECTRIC_ASSIST',
  'HUMAN',
  'HYBRID',
  'HYDROGEN_FUEL_CELL',
  'PLUG_IN_HYBRID',
])
export type VehicleRentalPropulsionType = EnumValue<typeof VehicleRentalPropulsionType>
