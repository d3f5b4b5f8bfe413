import type { VehicleRentalAvailability } from '@quillon/gtfs-client/records'
import {
  VehicleRentalPropulsionType,
  type VehicleRentalFormFactor,
} from '@quillon/gtfs-client/vocabulary/vehicleRental'

import { st } from '@/locales'

type Availabilities = readonly VehicleRentalAvailability[]

const electric: readonly VehicleRentalPropulsionType[] = [
  VehicleRentalPropulsionType.ELECTRIC,
  VehicleRentalPropulsionType.ELECTRIC_ASSIST,
]
const isElectric = ({ vehicleType }: VehicleRentalAvailability) =>
  electric.includes(vehicleType.propulsionType)

const sum = (entries: Availabilities) => entries.reduce((total, { count }) => total + count, 0)

/** The kinds of vehicles at a station, also those of which only free places are left. */
export const getFormFactors = (...lists: Availabilities[]): VehicleRentalFormFactor[] => [
  ...new Set(lists.flat().map(({ vehicleType }) => vehicleType.formFactor)),
]

/** How many vehicles of a kind stand at a station, and how many more would find a place. */
export function countVehicles(
  formFactor: VehicleRentalFormFactor,
  vehicles: Availabilities,
  spaces: Availabilities,
) {
  const ofKind = ({ vehicleType }: VehicleRentalAvailability) =>
    vehicleType.formFactor === formFactor
  const ownVehicles = vehicles.filter(ofKind)
  return {
    vehicles: sum(ownVehicles),
    electricVehicles: sum(ownVehicles.filter(isElectric)),
    spaces: sum(spaces.filter(ofKind)),
  }
}

export const getVehicleName = (formFactor: VehicleRentalFormFactor, count = 1) =>
  st.enums.formFactorNames[formFactor][count === 1 ? 'singular' : 'plural']()

export const getSpaceName = (formFactor: VehicleRentalFormFactor, count: number) =>
  st.enums.vehicleSpaceName[formFactor][count === 1 ? 'singular' : 'plural']()
