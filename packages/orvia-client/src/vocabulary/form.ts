/*
 * Lists the fixed values for forms, for the pieces of content in them and for the conditions on
 * that content. Each constant is paired with a type of the same name, so the values and the type
 * cannot drift apart.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const FormStatus = defineEnum(['active', 'archived'])
export type FormStatus = EnumValue<typeof FormStatus>

/** Riders fill in their forms signed in, outside specialists need no account. */
export const FormType = defineEnum(['rider', 'specialist'])
export type FormType = EnumValue<typeof FormType>

export const FormContentStatus = defineEnum(['active', 'archived'])
export type FormContentStatus = EnumValue<typeof FormContentStatus>

export const FormContentStage = defineEnum(['default', 'postSubmit'])
export type FormContentStage = EnumValue<typeof FormContentStage>

export const FormContentType = defineEnum(['default', 'divider', 'conditional'])
export type FormContentType = EnumValue<typeof FormContentType>

export const FormContentVisibility = defineEnum(['hidden', 'view'])
export type FormContentVisibility = EnumValue<typeof FormContentVisibility>

export const ConditionBranching = defineEnum(['and', 'or'])
export type ConditionBranching = EnumValue<typeof ConditionBranching>

/**
 * Equality is the only operator. Its value `'=='` cannot serve as an identifier, so the member is
 * named `Equal` explicitly.
 */
export const ConditionOperator = defineEnum(['=='], { Equal: '==' })
export type ConditionOperator = EnumValue<typeof ConditionOperator>
