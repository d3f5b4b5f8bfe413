/*
 * Calls for payment providers, promos, fare redemptions and billing accounts with their
 * assignments and metrics. Nearly everything is declared as a list of operation names, so a class
 * offers just what its list and route table name.
 */
import { defineOperations, defineResource } from '../defineResource'

export class PaymentProviderResource extends defineResource(['patch', 'post'], {
  getStripeGlobalConfig: 'GET paymentProviders/stripe/globalConfig',
}) {}

export class FareRedemptionResource extends defineResource(['list']) {}

export class PromoResource extends defineResource(['get', 'list', 'patch', 'post']) {}

export class PayCollectionCallResource extends defineResource(['post', 'get']) {}

export class BillingAccountResource extends defineResource([
  'get',
  'list',
  'post',
  'patch',
  'del',
]) {}

export class BillingAccountAssignmentResource extends defineResource([
  'get',
  'list',
  'post',
  'del',
]) {}

/**
 * The two reads concern one account, while the sync route carries no account id.
 */
export class BillingAccountMetricsResource extends defineOperations({
  getActiveDutyMetrics: 'GET billingAccounts/{id}/activeDutyMetrics',
  getUsageMetrics: 'GET billingAccounts/{id}/usageMetrics',
  syncUsageMetricsToSalesforce: 'POST billingAccounts/syncUsageMetricsSalesforce',
}) {}
