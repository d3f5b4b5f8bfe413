/*
 * Lists the states of letter templates and of the letters generated from them, each with a derived
 * type. Whether a letter is archived and whether it was sent are tracked separately.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const LetterStatus = defineEnum(['active', 'archived'])
export type LetterStatus = EnumValue<typeof LetterStatus>

export const CaseLetterStatus = defineEnum(['active', 'archived'])
export type CaseLetterStatus = EnumValue<typeof CaseLetterStatus>

export const CaseLetterSentStatus = defineEnum(['ready', 'sent'])
export type CaseLetterSentStatus = EnumValue<typeof CaseLetterSentStatus>

/**
 * The value is the text `'5160'`, not a number.
 */
export const MailingAddressLabelStyle = defineEnum(['5160'], { Style5160: '5160' })
export type MailingAddressLabelStyle = EnumValue<typeof MailingAddressLabelStyle>
