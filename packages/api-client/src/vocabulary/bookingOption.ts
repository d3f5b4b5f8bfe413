import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import type { BookingOption } from '../records/bookingOption'
import type { FareStub } from '../records/fare'

export const BookingOptionResultType = defineEnum([
  'successfulEstimate',
  'noDriversAvailable',
  'outsideOfServiceHours',
])
export type BookingOptionResultType = EnumValue<typeof BookingOptionResultType>

type OptionOf<Result extends BookingOptionResultType> = Extract<
  BookingOption,
  { resultType?: Result }
>

export function isSuccessfulEstimate(
  option: BookingOption,
): option is OptionOf<'successfulEstimate'> {
  return option.resultType === BookingOptionResultType.SuccessfulEstimate
}

export function isNoDriversAvailableOption(
  option: BookingOption,
): option is OptionOf<'noDriversAvailable'> {
  return option.resultType === BookingOptionResultType.NoDriversAvailable
}

export function isOutsideServiceHoursOption(
  option: BookingOption,
): option is OptionOf<'outsideOfServiceHours'> {
  return option.resultType === BookingOptionResultType.OutsideOfServiceHours
}

export function extractEstimateId(option: BookingOption): string | undefined {
  return isSuccessfulEstimate(option) ? option.payload?.id : option.payload?.estimateId
}

/** The place of the option for the time that the rider asked for, or -1. */
export function findDesiredBookingOptionIndex(options: readonly BookingOption[]): number {
  return options.findIndex((option) => option.timeWindow?.isDesiredWindow)
}

/** Without a driver, the fare is that of the ride as it would be. */
export function findFare(option: BookingOption): FareStub | null {
  if (isSuccessfulEstimate(option)) return option.payload?.fare ?? null
  if (isNoDriversAvailableOption(option)) return option.payload?.theoreticalEstimate?.fare ?? null
  return null
}
