/*
 * Sets for charges, fare passes, fare rules, payment methods, promos, tickets and tips are built
 * here from enum strings and grouping tables. Reading, changing and exporting are mostly kept in
 * separate sets, so a role is put together from several of them. The driver set in the drivers
 * area spreads payment_method_type_view from this module, which therefore has to load first and
 * must not import from there.
 */
import type { EnumValue } from '@quillon/schema/defineEnum'

import { grouping } from '../PermissionSetGrouping'
import { PermissionType as P } from '../PermissionType'

export const ChargePermissionSet = { View: 'charge_view', Refund: 'charge_refund' } as const
export type ChargePermissionSet = EnumValue<typeof ChargePermissionSet>
/**
 * Refunding is apart from viewing and brings no read access of its own.
 */
export const chargePermissionSetGrouping = grouping<ChargePermissionSet>('Charge', {
  charge_view: [P.LIST_ANY_CHARGE, P.GET_ANY_CHARGE],
  charge_refund: [P.POST_ANY_CHARGE_REFUND],
})

export const FarePassPermissionSet = {
  View: 'fare_pass_view',
  Write: 'fare_pass_write',
  ViewAllocation: 'fare_pass_view_allocation',
  NewAllocation: 'fare_pass_new_allocation',
  EditAllocation: 'fare_pass_edit_allocation',
  ImportAllocations: 'fare_pass_import_allocations',
  ExportAllocations: 'fare_pass_export_allocations',
} as const
export type FarePassPermissionSet = EnumValue<typeof FarePassPermissionSet>
/**
 * A fare pass and its allocations are separate resources. The first two sets concern the pass, the
 * other five its allocations, so being able to write a pass doesn't let a role allocate one.
 * Creating and editing allocations are also split, as POST and PATCH.
 */
export const farePassPermissionSetGrouping = grouping<FarePassPermissionSet>('FarePass', {
  fare_pass_view: [P.GET_ANY_FARE_PASS],
  fare_pass_write: [P.WRITE_ANY_FARE_PASS],
  fare_pass_view_allocation: [P.GET_ANY_FARE_PASS_ALLOCATION],
  fare_pass_new_allocation: [P.POST_ANY_FARE_PASS_ALLOCATION],
  fare_pass_edit_allocation: [P.PATCH_ANY_FARE_PASS_ALLOCATION],
  fare_pass_import_allocations: [P.IMPORT_ANY_FARE_PASS_ALLOCATION],
  fare_pass_export_allocations: [P.EXPORT_ANY_FARE_PASS_ALLOCATION],
})

export const FareRulePermissionSet = {
  View: 'fare_rule_view',
  Write: 'fare_rule_write',
  Delete: 'fare_rule_delete',
} as const
export type FareRulePermissionSet = EnumValue<typeof FareRulePermissionSet>
export const fareRulePermissionSetGrouping = grouping<FareRulePermissionSet>('FareRule', {
  fare_rule_view: [P.GET_ANY_FARE_RULE, P.LIST_ANY_FARE_RULE],
  fare_rule_write: [P.WRITE_ANY_FARE_RULE],
  fare_rule_delete: [P.DELETE_ANY_FARE_RULE],
})

export const PaymentMethodPermissionSet = {
  View: 'payment_method_view',
  Delete: 'payment_method_delete',
  Export: 'payment_method_export',
  CollectDirectly: 'payment_method_collect_directly',
  InitiatePhoneCollection: 'payment_method_initiate_phone_collection',
} as const
export type PaymentMethodPermissionSet = EnumValue<typeof PaymentMethodPermissionSet>
/**
 * Wallets and connected accounts have no grouping of their own and are folded in here: viewing
 * includes wallet transactions, and deleting includes connected accounts. Collecting directly
 * covers more than taking a payment method, since it also creates and imports wallets and both
 * sets and removes automatic top-ups. Phone collection is separate and carries its own read
 * permission for the calls.
 */
export const paymentMethodPermissionSetGrouping = grouping<PaymentMethodPermissionSet>(
  'PaymentMethod',
  {
    payment_method_view: [
      P.GET_ANY_PAYMENT_METHOD,
      P.LIST_ANY_WALLET_TRANSACTION,
      P.GET_ANY_CONNECTED_ACCOUNT,
    ],
    payment_method_delete: [P.DELETE_ANY_PAYMENT_METHOD, P.DELETE_ANY_CONNECTED_ACCOUNT],
    payment_method_collect_directly: [
      P.POST_ANY_GOPASS_PAYMENT_METHOD,
      P.POST_ANY_STRIPE_SESSION,
      P.POST_ANY_STRIPE_SETUP_INTENT,
      P.POST_ANY_WALLET,
      P.WRITE_ANY_WALLET_AUTO_TOP_UP,
      P.DELETE_ANY_WALLET_AUTO_TOP_UP,
      P.IMPORT_ANY_WALLET,
    ],
    payment_method_initiate_phone_collection: [
      P.GET_ANY_PAY_COLLECTION_CALL,
      P.POST_ANY_PAY_COLLECTION_CALL,
    ],
    payment_method_export: [P.EXPORT_ANY_PAYMENT_METHOD, P.EXPORT_ANY_WALLET_TRANSACTION],
  },
)

export const PaymentMethodTypePermissionSet = {
  View: 'payment_method_type_view',
  Write: 'payment_method_type_write',
  Export: 'payment_method_type_export',
} as const
export type PaymentMethodTypePermissionSet = EnumValue<typeof PaymentMethodTypePermissionSet>
/**
 * Anything added to payment_method_type_view also reaches drivers, because the driver set spreads
 * it. The write set covers payment providers as well as types, and includes one read permission,
 * for the global Stripe configuration.
 */
export const paymentMethodTypePermissionSetGrouping = grouping<PaymentMethodTypePermissionSet>(
  'PaymentMethodType',
  {
    payment_method_type_view: [P.GET_ANY_PAYMENT_METHOD_TYPE],
    payment_method_type_write: [
      P.WRITE_ANY_PAYMENT_METHOD_TYPE,
      P.POST_ANY_PAYMENT_PROVIDER,
      P.PATCH_ANY_PAYMENT_PROVIDER,
      P.GET_GLOBAL_STRIPE_CONFIG,
    ],
    payment_method_type_export: [P.EXPORT_ANY_PAYMENT_METHOD_TYPE],
  },
)

export const PromoPermissionSet = {
  View: 'promo_view',
  Write: 'promo_write',
  Export: 'promo_export',
  ApplyToUser: 'promo_apply_to_user',
} as const
export type PromoPermissionSet = EnumValue<typeof PromoPermissionSet>
/**
 * Giving a promo to a user means creating an allocation, so promo_apply_to_user holds the
 * allocation POST, separate from writing the promo itself. The export set likewise exports
 * allocations, not promos.
 */
export const promoPermissionSetGrouping = grouping<PromoPermissionSet>('Promo', {
  promo_view: [P.GET_ANY_PROMO, P.LIST_ANY_PROMO, P.GET_ANY_PROMO_ALLOCATION],
  promo_write: [P.WRITE_ANY_PROMO],
  promo_export: [P.EXPORT_ANY_PROMO_ALLOCATION],
  promo_apply_to_user: [P.POST_ANY_PROMO_ALLOCATION],
})

export const TicketPermissionSet = {
  ViewInstance: 'ticket_view_instance',
  WriteInstance: 'ticket_write_instance',
  DeleteInstance: 'ticket_delete_instance',
} as const
export type TicketPermissionSet = EnumValue<typeof TicketPermissionSet>
/**
 * All three permissions concern ticket instances, and each has its own set, so deleting doesn't
 * follow from writing.
 */
export const ticketPermissionSetGrouping = grouping<TicketPermissionSet>('Ticket', {
  ticket_view_instance: [P.GET_ANY_TICKET_INSTANCE],
  ticket_write_instance: [P.WRITE_ANY_TICKET_INSTANCE],
  ticket_delete_instance: [P.DELETE_ANY_TICKET_INSTANCE],
})

/**
 * Member names and strings put their words in a different order: ViewPolicy stands for
 * 'tip_policy_view'. The table below uses the string form.
 */
export const TipPermissionSet = {
  View: 'tip_view',
  ViewPolicy: 'tip_policy_view',
  WritePolicy: 'tip_policy_write',
  DeletePolicy: 'tip_policy_delete',
} as const
export type TipPermissionSet = EnumValue<typeof TipPermissionSet>
/**
 * Tips themselves can only be read through these sets; writing and deleting apply to the policy.
 * Seeing tips doesn't include seeing the policy, which needs tip_policy_view.
 */
export const tipPermissionSetGrouping = grouping<TipPermissionSet>('Tip', {
  tip_view: [P.GET_ANY_TIP],
  tip_policy_view: [P.GET_ANY_TIP_POLICY, P.LIST_ANY_TIP_POLICY],
  tip_policy_write: [P.WRITE_ANY_TIP_POLICY],
  tip_policy_delete: [P.DELETE_ANY_TIP_POLICY],
})
