import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const BookingOptionResultType = defineEnum([
  'successfulEstimate',
  'noDriversAvailable',
  'outsideOfServiceHours',
])
export type BookingOptionResultType = EnumValue<typeof BookingOptionResultType>
