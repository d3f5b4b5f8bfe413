import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { RequestCancellationReason } from './cancellation'

export const CancellationRulesStatus = defineEnum(['active', 'inactive'])
export type CancellationRulesStatus = EnumValue<typeof CancellationRulesStatus>

export const CancellationRulesStatusFilter = defineEnum(['active', 'inactive', 'archived'])
export type CancellationRulesStatusFilter = EnumValue<typeof CancellationRulesStatusFilter>

export const CountingWindowType = defineEnum([
  'rolling',
  'calendarMonth',
  'calendarQuarter',
  'calendarYear',
])
export type CountingWindowType = EnumValue<typeof CountingWindowType>

export const ThresholdType = defineEnum(['count', 'percentage', 'countAndPercentage'])
export type ThresholdType = EnumValue<typeof ThresholdType>

export const ComparisonOperator = defineEnum(['gte', 'gt', 'lt', 'lte', 'eq'])
export type ComparisonOperator = EnumValue<typeof ComparisonOperator>

export const ActionType = defineEnum([
  'sendRiderNotification',
  'createDraftRiderNotification',
  'sendLetter',
  'createDraftLetter',
  'suspendRider',
  'createDraftSuspension',
])
export type ActionType = EnumValue<typeof ActionType>

export const NotificationMethod = defineEnum(['riderPreference', 'sms', 'email', 'push'])
export type NotificationMethod = EnumValue<typeof NotificationMethod>

/** Tells a rider about an enforcement; three braces hold what the platform fills in. */
export const DEFAULT_NOTIFICATION_MESSAGE_TEMPLATE =
  'Your account has been flagged under the {{{policyName}}} policy with {{{violationCount}}} violation(s).'

const positiveInteger = z.int().positive()
const percentage = z.number().min(1).max(100)
const operator = z.enum(ComparisonOperator)

const infractionCriterion = z.object({
  cancellationReasons: z.array(z.enum(RequestCancellationReason)),
  lateCancellation: z.discriminatedUnion('enabled', [
    z.object({ enabled: z.literal(false) }),
    z.object({ enabled: z.literal(true), windowHours: z.number().min(0.5).multipleOf(0.5) }),
  ]),
})

const countingWindow = z.discriminatedUnion('type', [
  z.object({ type: z.literal(CountingWindowType.Rolling), durationDays: positiveInteger }),
  z.object({ type: z.literal(CountingWindowType.CalendarMonth) }),
  z.object({ type: z.literal(CountingWindowType.CalendarQuarter) }),
  z.object({ type: z.literal(CountingWindowType.CalendarYear) }),
])

const threshold = z.discriminatedUnion('type', [
  z.object({ type: z.literal(ThresholdType.Count), operator, count: positiveInteger }),
  z.object({ type: z.literal(ThresholdType.Percentage), operator, percentage }),
  z.object({
    type: z.literal(ThresholdType.CountAndPercentage),
    countOperator: operator,
    count: positiveInteger,
    percentageOperator: operator,
    percentage,
  }),
])

const action = z.discriminatedUnion('type', [
  z.object({
    type: z.enum([ActionType.SendRiderNotification, ActionType.CreateDraftRiderNotification]),
    method: z.enum(NotificationMethod),
    messageTemplate: z.string().trim().min(1).optional(),
  }),
  z.object({
    type: z.enum([ActionType.SendLetter, ActionType.CreateDraftLetter]),
    templateId: z.uuid(),
  }),
  z.object({
    type: z.enum([ActionType.SuspendRider, ActionType.CreateDraftSuspension]),
    durationDays: positiveInteger,
    delayDays: z.int().min(0),
    graduation: z
      .object({
        tiers: z.array(z.object({ offenseNumber: positiveInteger, durationDays: positiveInteger })),
        defaultDurationDays: positiveInteger.describe('For offences that no tier names'),
      })
      .optional(),
  }),
])

/** Which cancellations count against a rider, over which time, and what too many of them cause. */
export const CancellationRulesDataSchema = z.object({
  infractionCriteria: z.object({
    riderFault: infractionCriterion.optional(),
    driverFault: infractionCriterion.optional(),
    noFault: infractionCriterion.optional(),
  }),
  countingWindow,
  escalationRules: z.array(
    z.object({
      threshold,
      actions: z.array(action).min(1),
      resetInfractions: z.boolean().default(false),
    }),
  ),
})
export type CancellationRulesData = z.infer<typeof CancellationRulesDataSchema>
