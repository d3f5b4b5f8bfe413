/*
 * Lists the states of an enforcement, its letters and their templates.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const EnforcementStatus = defineEnum(['pending', 'active', 'resolved', 'expired'])
export type EnforcementStatus = EnumValue<typeof EnforcementStatus>

export const EnforcementLetterStatus = defineEnum(['draft', 'ready'])
export type EnforcementLetterStatus = EnumValue<typeof EnforcementLetterStatus>

/**
 * Kept apart from the letter's own status, so being ready and having been sent are two separate
 * facts.
 */
export const EnforcementLetterSentStatus = defineEnum(['unsent', 'sent'])
export type EnforcementLetterSentStatus = EnumValue<typeof EnforcementLetterSentStatus>

export const EnforcementLetterTemplateStatus = defineEnum(['active', 'archived'])
export type EnforcementLetterTemplateStatus = EnumValue<typeof EnforcementLetterTemplateStatus>
