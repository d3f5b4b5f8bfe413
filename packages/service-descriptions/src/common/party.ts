/*
 * Both enumerations are plain string schemas built by `choice` without further details, so neither
 * accepts null, and a value has to match a listed one exactly, capitals included: `whiteCane`
 * passes, `whitecane` does not.
 */
import { choice } from '../builders/schemas'

/** Who travels, and what they need to get on board. */

export const riderType = choice([
  'adult',
  'infant',
  'child',
  'youth',
  'senior',
  'student',
  'disabled',
  'veteran',
  'reduced',
  'personalCareAttendant',
  'other',
])

export const accessibilityFeature = choice([
  'wheelchair',
  'foldingWheelchair',
  'poweredWheelchair',
  'oversizedWheelchair',
  'scooter',
  'oversizedScooter',
  'walker',
  'oversizedWalker',
  'onlyCarWalker',
  'onlyCarRider',
  'extraSpaceAmbulant',
  'actualDoorToDoor',
  'lift',
  'oversizedItem',
  'stroller',
  'childSeatBaby',
  'childSeatYoung',
  'bike',
  'whiteCane',
  'serviceAnimal',
  'oxygenTank',
  'stretcher',
])
