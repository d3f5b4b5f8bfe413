/*
 * Describes a single POST by which a scheduler starts a task, chosen by the `type` in the path.
 * The body accepts additional properties, so the description does not fix what a task may be
 * given. Unlike the specs that use `standardParameters` and `securitySchemes`, this one passes
 * neither, and it names its own servers under `/v1`.
 */
import { describeService, regionsWithoutUat, serversAt } from '../builders/document'
import { anyone, post, tagged } from '../builders/operations'
import { choice, internal, open } from '../builders/schemas'
import { namelessError } from '../common/errorRecord'

/**
 * The texts allowed as `type` in the path, so `BackgroundRefresh` is run by a POST to
 * `/scheduledTask/BackgroundRefresh/run`. A task missing from this list is not covered by the
 * description.
 */
const task = choice([
  'RequestWebhookUpdater',
  'BulkNotifications',
  'DutyHistorySnapshot',
  'DeleteOrganizationRiders',
  'BulkPushNotificationChecker',
  'RiderNotifications',
  'GenerateDutyBreakdown',
  'RequestPaymentFinalize',
  'RequestPaymentCancel',
  'RequestHistoryArchival',
  'RequestMisbookingAnalysis',
  'OrganizationBackupCreator',
  'VehicleLocationSideEffect',
  'RequestRecurrenceInstanceProcessor',
  'FarovanRematching',
  'BackgroundRefresh',
  'OperationsDataDeletion',
  'EngineImportOptimization',
  'EngineMatchRequest',
  'EngineProblemRequestsBackgroundMatching',
  'EngineProblemTripsBackgroundMatching',
  'EngineMatchMultiRequest',
  'EngineMatchRequestsToDuties',
  'EngineResolveRequest',
  'EngineGloballyOptimize',
  'EngineDutyOptimize',
])

/** How an outside scheduler runs the platform's recurring tasks. */
export const RecurringJobSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Recurring Jobs API',
    description: "Runs one of the platform's scheduled tasks.",
  },
  servers: serversAt('/v1', regionsWithoutUat),
  operations: tagged('Scheduled Task', [
    post('/scheduledTask/{type}/run', 'POST-scheduled-task-run', {
      summary: 'Triggers the task; the answer does not say that it succeeded',
      internal,
      access: anyone,
      path: { type: task },
      body: open({}, { additionalProperties: true }),
      200: open(),
    }),
  ]),
  schemas: { Error: namelessError },
})
