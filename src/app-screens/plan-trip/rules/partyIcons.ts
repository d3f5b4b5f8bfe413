import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { RiderType } from '@quillon/domain-logic/rider'

/* Glyph names. */

export const RiderTypeIcons = {
  adult: 'user',
  infant: 'baby',
  child: 'child',
  youth: 'graduation-cap',
  senior: 'user-alt',
  student: 'school',
  disabled: 'user',
  veteran: 'school',
  reduced: 'user',
  personalCareAttendant: 'user',
  other: 'question',
} as const satisfies Record<RiderType, string>

export const AccessibilityFeatureIcons = {
  wheelchair: 'wheelchair',
  foldingWheelchair: 'wheelchair',
  poweredWheelchair: 'wheelchair',
  oversizedWheelchair: 'wheelchair',
  scooter: 'wheelchair-move',
  oversizedScooter: 'wheelchair-move',
  walker: 'walker',
  oversizedWalker: 'walker',
  onlyCarWalker: 'walker',
  onlyCarRider: 'walker',
  extraSpaceAmbulant: 'user',
  actualDoorToDoor: 'door-open',
  lift: 'notes-medical',
  oversizedItem: 'suitcase',
  stroller: 'baby-carriage',
  childSeatBaby: 'baby-carriage',
  childSeatYoung: 'baby-carriage',
  bike: 'bicycle',
  whiteCane: 'person-cane',
  serviceAnimal: 'dog',
  oxygenTank: 'notes-medical',
  stretcher: 'stretcher',
} as const satisfies Record<AccessibilityFeature, string>
