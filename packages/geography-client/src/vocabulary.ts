import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/* The service's own words; the platform has others under the names `Resources` and `NotFoundResource`. */

export const Resources = {
  Geographies: 'geographies',
  WayFilters: 'wayFilters',
  WayOverrides: 'wayOverrides',
  TurnRules: 'turnRules',
  RoutingData: 'geography/routingData',
} as const
export type Resources = EnumValue<typeof Resources>

export const NotFoundResource = defineEnum(['geography', 'wayFilter', 'wayOverride', 'turnRule'])
export type NotFoundResource = EnumValue<typeof NotFoundResource>

export const GeographyStatus = defineEnum(['ready', 'updating', 'updateFailed', 'archived'])
export type GeographyStatus = EnumValue<typeof GeographyStatus>

export const RoutingDataVersion = { V3: '5.27.1', V2: '5.24.0', V1: '5.21' } as const
export type RoutingDataVersion = EnumValue<typeof RoutingDataVersion>

export const TurnRuleAction = defineEnum(['allow', 'forbid'])
export type TurnRuleAction = EnumValue<typeof TurnRuleAction>

/** Whether the ways and nodes of a rule are still what they were when it was made. */
export const TurnRuleValidationResult = defineEnum([
  'success',
  'failInvalidId',
  'failGeometryChanged',
])
export type TurnRuleValidationResult = EnumValue<typeof TurnRuleValidationResult>

export const WayFilterOperation = defineEnum(['equals', 'notEquals', 'exists', 'doesNotExist'])
export type WayFilterOperation = EnumValue<typeof WayFilterOperation>

export const WayOverrideAction = defineEnum(['include', 'exclude'])
export type WayOverrideAction = EnumValue<typeof WayOverrideAction>

export const WayOverrideValidationResult = TurnRuleValidationResult
export type WayOverrideValidationResult = TurnRuleValidationResult
