/*
 * Backup frequency is stored as a relative level, not an interval.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const OrganizationBackupFrequency = defineEnum(['high', 'medium', 'low'])
export type OrganizationBackupFrequency = EnumValue<typeof OrganizationBackupFrequency>
