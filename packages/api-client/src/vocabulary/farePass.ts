import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Valid for some days, valid for a calendar period, or a credit that rides draw down. */
export const FarePassType = defineEnum(['timeBased', 'calendarBased', 'storedValue'])
export type FarePassType = EnumValue<typeof FarePassType>

export const FarePassCalendarPeriod = defineEnum(['monthly'])
export type FarePassCalendarPeriod = EnumValue<typeof FarePassCalendarPeriod>

export const FarePassStatus = defineEnum(['draft', 'launched', 'archived'])
export type FarePassStatus = EnumValue<typeof FarePassStatus>

/** The state of a pass that a rider holds. */
export const FarePassAllocationStatus = defineEnum(['active', 'depleted', 'expired', 'deactivated'])
export type FarePassAllocationStatus = EnumValue<typeof FarePassAllocationStatus>

/** The fields that a pass of each type must not carry. */
export const farePassForbiddenFieldsMap: Readonly<Record<FarePassType, ReadonlySet<string>>> = {
  timeBased: new Set(['amount', 'calendarPeriod', 'purchaseRolloverDay']),
  storedValue: new Set([
    'validDaysCount',
    'calendarPeriod',
    'purchaseRolloverDay',
    'riderTypeRestriction',
    'expiryTime',
  ]),
  calendarBased: new Set(['amount', 'validDaysCount']),
}
