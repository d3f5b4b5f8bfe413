import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const DEFAULT_DATA_RETENTION_DURATION_DAYS = 30

/** When a rider's personal data goes after the rider has deleted the account. */
export const DataRetentionAutoDeletionType = defineEnum(['never', 'immediately', 'custom'])
export type DataRetentionAutoDeletionType = EnumValue<typeof DataRetentionAutoDeletionType>

export const DataRetentionScheduleStatus = defineEnum(['active', 'archived'])
export type DataRetentionScheduleStatus = EnumValue<typeof DataRetentionScheduleStatus>

export const DataRetentionSchedulePeriodUnit = defineEnum(['year', 'month'])
export type DataRetentionSchedulePeriodUnit = EnumValue<typeof DataRetentionSchedulePeriodUnit>

/** Whether a period starts at the end of its unit or at the record's own moment. */
export const DataRetentionScheduleRounding = defineEnum(['end', 'none'])
export type DataRetentionScheduleRounding = EnumValue<typeof DataRetentionScheduleRounding>

export const DataRetentionScheduleStartAt = defineEnum([
  'created',
  'fromCustomFieldDate',
  'pickup',
  'start',
  'end',
  'expiry',
])
export type DataRetentionScheduleStartAt = EnumValue<typeof DataRetentionScheduleStartAt>
