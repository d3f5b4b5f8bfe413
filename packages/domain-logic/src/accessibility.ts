import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** A need of a rider, or what a service or vehicle can carry. */
export const AccessibilityFeature = defineEnum([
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
export type AccessibilityFeature = EnumValue<typeof AccessibilityFeature>

/** Whether a feature is accounted by its count or by the seats that it takes. */
export const AccessibilitySetting = defineEnum(['count', 'seatCost'])
export type AccessibilitySetting = EnumValue<typeof AccessibilitySetting>

export const RequestAccessibilityFeatureSchema = z.object({
  type: z.enum(AccessibilityFeature),
  count: z.number(),
})
export type RequestAccessibilityFeature = z.infer<typeof RequestAccessibilityFeatureSchema>

export const ServiceAccessibilityFeatureSchema = z.object({
  type: z.enum(AccessibilityFeature),
  /** Seconds that each counted unit of this need adds to boarding. */
  defaultExtraBoardingTime: z.number(),
})
export type ServiceAccessibilityFeature = z.infer<typeof ServiceAccessibilityFeatureSchema>
