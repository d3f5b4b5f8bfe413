import * as optionLegs from './optionLegs'
import * as rideDurations from './rideDurations'
import * as rideInstructions from './rideInstructions'
import * as rideOptionProps from './rideOptionProps'

/** How an offered trip reads. */
export const RideOptionHelper = {
  ...rideDurations,
  ...rideInstructions,
  ...optionLegs,
  ...rideOptionProps,
}
