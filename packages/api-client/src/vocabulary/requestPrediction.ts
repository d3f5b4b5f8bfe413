import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Why a trip is proposed as a likely next booking. */
export const RequestPredictionType = defineEnum([
  'sameDayReturn',
  'recentlyBooked',
  'frequentByDayTime',
  'frequentlyBooked',
])
export type RequestPredictionType = EnumValue<typeof RequestPredictionType>
