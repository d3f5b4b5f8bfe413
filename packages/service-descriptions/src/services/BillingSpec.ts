import { describeService, securitySchemes } from '../builders/document'
import { del, empty, get, page, patch, post } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import {
  bool,
  choice,
  closed,
  int,
  list,
  nullable,
  num,
  open,
  str,
  uuid,
} from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** Customers' billing accounts: their organisations, usage and entitlements. */
export const BillingSpec = describeService({
  info: { version: 'v1', title: 'Tavro Billing API', description: '' },
  operations: [
    get('/billingAccountAlertStatus', 'GET-billingAccountAlertStatus', {
      summary: "Whether the account of the caller's organisation is overdue",
      200: closed({ overdueStatus: choice(['none', 'warning', 'critical']) }),
    }),
    get('/billingAccounts/{id}', 'GET-billingAccount', { 200: 'BillingAccountResponse' }),
    patch('/billingAccounts/{id}', 'PATCH-billingAccount', {
      body: closed({
        name: str(),
        chargifySubscriptionId: str({ nullable }),
        chargebeeSubscriptionId: str(),
        billingMethod: choice(['annualProrated', 'annualBaseMonthlyOverage', 'monthlyMetered']),
        growthRepSuperAdminId: str({ nullable }),
        customerRepSuperAdminId: str({ nullable }),
        committedActiveVehicleCount: num({ nullable }),
        committedRevenueAmount: num({ nullable }),
      }),
      200: 'BillingAccountResponse',
    }),
    del('/billingAccounts/{id}', 'DELETE-billingAccount', { 204: empty }),
    get('/billingAccounts/{id}/usageMetrics', 'GET-billingAccount-usageMetrics', {
      query: [{ startDate: str('first day, YYYY-MM-DD'), endDate: str('last day, YYYY-MM-DD') }],
      200: 'BillingAccountUsageMetricsResponse',
    }),
    get('/billingAccounts/{id}/activeDutyMetrics', 'GET-billingAccount-activeDutyMetrics', {
      query: [{ startDate: str('YYYY-MM-DD'), endDate: str('YYYY-MM-DD') }],
      200: 'BillingAccountActiveDutyMetricsResponse',
    }),
    get('/billingAccountAssignments', 'LIST-billingAccountAssignments', {
      query: [
        'Ids',
        'Limit',
        'Skip',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        {
          organizationId: uuid(),
          billingAccountId: uuid(),
        },
      ],
      200: page('BillingAccountAssignmentResponse'),
    }),
    post('/billingAccountAssignments', 'POST-billingAccountAssignment', {
      body: closed({ 'organizationId*': uuid(), 'billingAccountId*': uuid() }),
      201: 'BillingAccountAssignmentResponse',
    }),
    get('/billingAccounts', 'LIST-billingAccounts', {
      query: ['Ids', 'Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'OrderBy', 'OrderDirection'],
      200: page('BillingAccountResponse'),
    }),
    post('/billingAccounts', 'POST-billingAccount', {
      body: closed({
        'name*': str(),
        chargifySubscriptionId: str({ nullable }),
        chargebeeSubscriptionId: str(),
        'billingMethod*': choice(['annualProrated', 'annualBaseMonthlyOverage', 'monthlyMetered']),
        'growthRepSuperAdminId*': str({ nullable }),
        'customerRepSuperAdminId*': str({ nullable }),
        'committedActiveVehicleCount*': num({ nullable }),
        'committedRevenueAmount*': num({ nullable }),
      }),
      201: 'BillingAccountResponse',
    }),
    get('/billingAccountAssignments/{id}', 'GET-billingAccountAssignment', {
      200: 'BillingAccountAssignmentResponse',
    }),
    del('/billingAccountAssignments/{id}', 'DELETE-billingAccountAssignment', {
      204: empty,
    }),
    get('/featureEntitlement/{organizationId}', 'GET-organization-featureEntitlement', {
      summary: 'Every feature that the organisation is entitled to',
      200: closed({ 'entitledFeatures*': list(str()) }),
    }),
    post('/billingAccounts/syncUsageMetricsSalesforce', 'POST-syncUsageMetricsSalesforce', {
      summary: 'Sends all usage metrics of that day to the CRM',
      body: closed({ 'date*': str() }),
      200: open({ message: str() }),
    }),
  ],
  schemas: {
    MetricEntry: closed({ ts: num(), value: num() }),
    BillingAccountUsageMetricsResponse: closed({
      'completedBoardings*': int(),
      'completedRequests*': int(),
      'cancelledRequests*': int(),
      'totalRequests*': int(),
      'revenueAmount*': num(),
      'activeDutyCountsByHour*': list('MetricEntry'),
      'activeDutyCountForBilling*': int(),
      'farovan*': open({
        'completedBoardings*': num(),
        'completedRequests*': num(),
        'cancelledRequests*': num(),
        'totalRequests*': num(),
      }),
      'dedicated*': open({
        'completedBoardings*': num(),
        'completedRequests*': num(),
        'cancelledRequests*': num(),
        'totalRequests*': num(),
      }),
      'totalAiOutcomes*': int(),
      'callsHandledByAiNotForwarded*': int(),
      'aiVoiceMinutes*': int(),
    }),
    BillingAccountActiveDutyMetricsResponse: closed({
      activeDutyCounts: list('MetricEntry'),
      activeDutyCountForBilling: int(),
    }),
    BillingAccountResponse: closed({
      'id*': str(),
      'createdAt*': num(),
      'updatedAt*': num(),
      'name*': str(),
      chargifySubscriptionId: str({ nullable }),
      chargifySubscriptionUrl: str({ nullable }),
      chargebeeSubscriptionId: str(),
      chargebeeSubscriptionUrl: str(),
      'foundInChargebee*': bool(),
      'monthlyUsageCycles*': closed({
        'last*': closed({ 'startDate*': str(), 'endDate*': str() }),
        'current*': closed({ 'startDate*': str(), 'endDate*': str() }),
      }),
      'billingMethod*': choice(['annualProrated', 'annualBaseMonthlyOverage', 'monthlyMetered']),
      'growthRepSuperAdminId*': str({ nullable }),
      'customerRepSuperAdminId*': str({ nullable }),
      'committedActiveVehicleCount*': num({ nullable }),
      'committedRevenueAmount*': num({ nullable }),
      overdueStatus: choice(['none', 'warning', 'critical']),
    }),
    BillingAccountAssignmentResponse: closed({
      'id*': str(),
      'createdAt*': num(),
      'updatedAt*': num(),
      'organizationId*': uuid(),
      'billingAccountId*': uuid(),
    }),
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Billing' }],
})
