import type { VehicleRentalAvailability } from '@quillon/gtfs-client/records'
import {
  VehicleRentalFormFactor,
  VehicleRentalPropulsionType,
} from '@quillon/gtfs-client/vocabulary/vehicleRental'

import { st } from '@/locales'

type Availabilities = readonly VehicleRentalAvailability[]

const electric: readonly VehicleRentalPropulsionType[] = [
  VehicleRentalPropulsionType.ELECTRIC,
  VehicleRentalPropulsionType.ELECTRIC_ASSIST,
]
const isElectric = ({ vehicleType }: VehicleRentalAvailability) =>
  electric.includes(vehicleType.propulsionType)

/** Feeds of rental firms may count less than none. */
const sum = (entries: Availabilities) =>
  entries.reduce((total, { count }) => total + Math.max(0, Math.trunc(count)), 0)

const known: readonly string[] = Object.values(VehicleRentalFormFactor)
/** A kind that the platform has learnt since has no name here. */
const getFormFactor = ({ vehicleType: { formFactor } }: VehicleRentalAvailability) =>
  known.includes(formFactor) ? formFactor : VehicleRentalFormFactor.OTHER

/** The kinds of vehicles at a station, also those of which only free places are left. */
export const getFormFactors = (...lists: Availabilities[]): VehicleRentalFormFactor[] => [
  ...new Set(lists.flat().map(getFormFactor)),
]

/** How many vehicles of a kind stand at a station, and how many more would find a place. */
export function countVehicles(
  formFactor: VehicleRentalFormFactor,
  vehicles: Availabilities,
  spaces: Availabilities,
) {
  const ofKind = (entry: VehicleRentalAvailability) => getFormFactor(entry) === formFactor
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
