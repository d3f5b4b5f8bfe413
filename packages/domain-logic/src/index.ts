/** The words in which the platform talks about trips. */
export * from './accessibility'
export * from './charge'
export * from './constraint'
export * from './constraintOverride'
export * from './duty'
export * from './fare'
export * from './fareRule'
export {
  FareRuleV2DataSchema,
  isV2FareRuleData,
  parseFareRuleV2Data,
  type FareDefinition,
  type FareRuleV2Data,
} from './fareRuleData'
export type { ConditionDefinition } from './fareCondition'
export type { ModifierDefinition } from './fareModifier'
export type { RuleDefinition } from './fareRuleDefinition'
export type { ZoneRoute } from './fareRuleFields'
export * from './payment'
export * from './recurrence'
export * from './request'
export * from './rider'
export * from './service'
export * from './slot'
export * from './timeRule'
export * from './vehicle'
export * from './zone'
