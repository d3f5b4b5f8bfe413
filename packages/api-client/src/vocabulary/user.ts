/*
 * Gives the closed string sets for users, their clients and their tokens, each as runtime values
 * and a type.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const UserStatus = defineEnum(['active', 'archived'])
export type UserStatus = EnumValue<typeof UserStatus>

/** How a one-time code reaches the user. */
export const VerificationMethod = defineEnum(['voice', 'sms', 'email'])
export type VerificationMethod = EnumValue<typeof VerificationMethod>

export const ClientType = defineEnum(['driver', 'rider'])
export type ClientType = EnumValue<typeof ClientType>

/**
 * The string 'user' is named UserOrg in code, which sets it apart from 'userOnly'.
 */
export const TokenType = defineEnum(
  ['user', 'userOnly', 'apiKey', 'resetToken', 'superAdmin', 'app'],
  { UserOrg: 'user' },
)
export type TokenType = EnumValue<typeof TokenType>
