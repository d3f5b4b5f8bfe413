import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ContactDetailBanType = defineEnum(['phoneNumber', 'email'])
export type ContactDetailBanType = EnumValue<typeof ContactDetailBanType>

export const UserBanType = defineEnum(['phoneNumber', 'userId'])
export type UserBanType = EnumValue<typeof UserBanType>

export const UserBanStatus = defineEnum(['draft', 'scheduled', 'active', 'expired', 'cancelled'])
export type UserBanStatus = EnumValue<typeof UserBanStatus>
