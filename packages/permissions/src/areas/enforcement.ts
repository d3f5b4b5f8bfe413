/*
 * Sets for cancellation rules, bans, enforcement, letters and infractions are declared here. Each
 * enum string keys one entry in its grouping table, and the derived type ties the two together.
 * Nothing is spread in from other areas and no permission appears in two of these sets, so a
 * change to one entry affects that set alone.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'

export const CancellationRulesPermissionSet = {
  View: 'cancellation_rules_view',
  Write: 'cancellation_rules_write',
  Archive: 'cancellation_rules_archive',
} as const
export type CancellationRulesPermissionSet = EnumValue<typeof CancellationRulesPermissionSet>
/**
 * Archiving and unarchiving share one set, so whoever can archive a rule can also undo it. Neither
 * is part of the write set.
 */
export const cancellationRulesPermissionSetGrouping = grouping<CancellationRulesPermissionSet>(
  'CancellationRules',
  {
    cancellation_rules_view: [P.GET_ANY_CANCELLATION_RULES],
    cancellation_rules_write: [P.WRITE_ANY_CANCELLATION_RULES],
    cancellation_rules_archive: [
      P.ARCHIVE_ANY_CANCELLATION_RULES,
      P.UNARCHIVE_ANY_CANCELLATION_RULES,
    ],
  },
)

export const ContactDetailBanPermissionSet = {
  View: 'contact_detail_ban_view',
  Write: 'contact_detail_ban_write',
} as const
export type ContactDetailBanPermissionSet = EnumValue<typeof ContactDetailBanPermissionSet>
/**
 * Bans on contact details are separate from the user bans further down; having one pair of sets
 * gives nothing from the other.
 */
export const contactDetailBanPermissionSetGrouping = grouping<ContactDetailBanPermissionSet>(
  'ContactDetailBan',
  {
    contact_detail_ban_view: [P.GET_ANY_CONTACT_DETAIL_BAN],
    contact_detail_ban_write: [P.WRITE_ANY_CONTACT_DETAIL_BAN],
  },
)

export const EnforcementPermissionSet = {
  View: 'enforcement_view',
  Write: 'enforcement_write',
} as const
export type EnforcementPermissionSet = EnumValue<typeof EnforcementPermissionSet>
/**
 * These two cover enforcements only. Letters and letter templates have their own sets, so a role
 * that handles the whole process needs all three areas.
 */
export const enforcementPermissionSetGrouping = grouping<EnforcementPermissionSet>('Enforcement', {
  enforcement_view: [P.GET_ANY_ENFORCEMENT],
  enforcement_write: [P.WRITE_ANY_ENFORCEMENT],
})

export const EnforcementLetterPermissionSet = {
  View: 'enforcement_letter_view',
  Write: 'enforcement_letter_write',
} as const
export type EnforcementLetterPermissionSet = EnumValue<typeof EnforcementLetterPermissionSet>
export const enforcementLetterPermissionSetGrouping = grouping<EnforcementLetterPermissionSet>(
  'EnforcementLetter',
  {
    enforcement_letter_view: [P.GET_ANY_ENFORCEMENT_LETTER],
    enforcement_letter_write: [P.WRITE_ANY_ENFORCEMENT_LETTER],
  },
)

export const EnforcementLetterTemplatePermissionSet = {
  View: 'enforcement_letter_template_view',
  Write: 'enforcement_letter_template_write',
} as const
export type EnforcementLetterTemplatePermissionSet = EnumValue<
  typeof EnforcementLetterTemplatePermissionSet
>
/**
 * Templates are split from letters, which lets a role write letters without being able to change
 * the templates.
 */
export const enforcementLetterTemplatePermissionSetGrouping =
  grouping<EnforcementLetterTemplatePermissionSet>('EnforcementLetterTemplate', {
    enforcement_letter_template_view: [P.GET_ANY_ENFORCEMENT_LETTER_TEMPLATE],
    enforcement_letter_template_write: [P.WRITE_ANY_ENFORCEMENT_LETTER_TEMPLATE],
  })

export const InfractionPermissionSet = {
  View: 'infraction_view',
  Write: 'infraction_write',
  Edit: 'infraction_edit',
} as const
export type InfractionPermissionSet = EnumValue<typeof InfractionPermissionSet>
/**
 * Write and Edit are distinct: infraction_write holds WRITE_ANY_INFRACTION and infraction_edit
 * holds PATCH_ANY_INFRACTION. Neither list includes the other's permission, so pick by the
 * permission needed, not by the name.
 */
export const infractionPermissionSetGrouping = grouping<InfractionPermissionSet>('Infraction', {
  infraction_view: [P.GET_ANY_INFRACTION],
  infraction_write: [P.WRITE_ANY_INFRACTION],
  infraction_edit: [P.PATCH_ANY_INFRACTION],
})

export const UserBanPermissionSet = { View: 'user_ban_view', Write: 'user_ban_write' } as const
export type UserBanPermissionSet = EnumValue<typeof UserBanPermissionSet>
/**
 * The write list leaves out reading, so a role that should see existing bans needs user_ban_view
 * too.
 */
export const userBanPermissionSetGrouping = grouping<UserBanPermissionSet>('UserBan', {
  user_ban_view: [P.GET_ANY_USER_BAN],
  user_ban_write: [P.WRITE_ANY_USER_BAN],
})
