/*
 * Ties the payment screens' paths to zod schemas that read their parameters. The router carries
 * parameters as text, so a schema turns that text into the values the screen works with, and
 * useRouteParams gives null when a required one is missing or a value is refused. Screens that a
 * picked payment method comes back to share the `withPayment` option and keep `paymentMethodId`
 * optional, so they also open before one is picked.
 */
import { z } from 'zod'

import { StripePaymentMethodType } from '@quillon/api-client/vocabulary/paymentProvider'

import { flag, pathInApp, text, textList } from './parameters'
import { defineRoute } from './RouteDefinition'

export const PaymentsListRoute = defineRoute('PaymentsList', '/payments')
export const PaymentsDefaultRoute = defineRoute('PaymentsDefault', '/payments/default')

/** The payment method that the rider picks arrives in the parameters. */
const withPayment = { goesOn: true }

/**
 * A route without any parameters still parses: `cash` becomes false and the rest stay undefined.
 * Only the exact text 'true' turns `cash` on. 'a,b' gives `providers` the list ['a', 'b'], while
 * an empty text gives [''], a list with one empty entry.
 */
export const SelectPaymentMethodParamSchema = z.object({
  redirect: pathInApp.optional(),
  paymentMethodId: text.optional(),
  paymentMethodTypeId: text.optional(),
  cash: flag.default(false),
  providers: textList.optional(),
})

export const SelectPaymentMethodRoute = defineRoute(
  'SelectPaymentMethod',
  '/payments/select-payment',
  SelectPaymentMethodParamSchema,
  withPayment,
)
export const PromoListRoute = defineRoute('PromoList', '/payments/promos')

/**
 * A path that isPathInApp rejects reads as undefined and doesn't fail the parse, so the screen
 * needs a way on without `returnTo`.
 */
export const PaymentsAddCardsRouteParamsScheme = z.object({
  returnTo: pathInApp.optional(),
})

export const PaymentsAddCardsRoute = defineRoute(
  'PaymentsAddCards',
  '/payments/add-cards',
  PaymentsAddCardsRouteParamsScheme,
)

export const NimocaAddParamSchema = z.object({
  returnTo: pathInApp.optional(),
})

export const PaymentsAddNimocaRoute = defineRoute(
  'PaymentsAddNimoca',
  '/payments/add-nimoca',
  NimocaAddParamSchema,
)

/**
 * `method` has no fallback: a missing or unknown value fails the whole parse, even when `returnTo`
 * is fine.
 */
export const StripeAddParamSchema = z.object({
  method: z.enum(StripePaymentMethodType),
  returnTo: pathInApp.optional(),
})

export const StripeAddRoute = defineRoute('StripeAdd', '/payments/stripe/add', StripeAddParamSchema)

export const StripeConfirmIntentParamSchema = z.object({
  callbackId: text,
})

export const StripeConfirmIntentRoute = defineRoute(
  'StripeConfirmIntent',
  '/payments/stripe/confirm-intent',
  StripeConfirmIntentParamSchema,
)

export const CreditCardViewParamSchema = z.object({
  id: text,
})

/**
 * The router fills `[id]` from the parameter of the same name, so id '7' opens
 * /payments/credit-card/7. The key in the schema and the name in the brackets must change
 * together.
 */
export const CreditCardViewRoute = defineRoute(
  'CreditCardView',
  '/payments/credit-card/[id]',
  CreditCardViewParamSchema,
)

export const SepaViewParamSchema = z.object({
  id: text,
  returnTo: pathInApp.optional(),
})

export const SepaViewRoute = defineRoute('SepaView', '/payments/sepa/[id]', SepaViewParamSchema)

export const NimocaViewParamSchema = z.object({
  id: text,
})

export const NimocaViewRoute = defineRoute(
  'NimocaView',
  '/payments/nimoca/[id]',
  NimocaViewParamSchema,
)
export const WalletRoute = defineRoute('Wallet', '/payments/wallet')

export const WalletAddParamSchema = z.object({
  paymentMethodId: text.optional(),
})

export const WalletAddRoute = defineRoute(
  'WalletAdd',
  '/payments/wallet/add',
  WalletAddParamSchema,
  withPayment,
)

export const WalletAutoLoadParamSchema = z.object({
  paymentMethodId: text.optional(),
})

export const WalletAutoLoadRoute = defineRoute(
  'WalletAutoLoad',
  '/payments/wallet/auto-load',
  WalletAutoLoadParamSchema,
  withPayment,
)
export const FarePassListRoute = defineRoute('FarePassList', '/payments/fare-passes')

export const FarePassViewParamSchema = z.object({
  id: text,
})

/**
 * Fixed paths win over `[id]`, so 'purchase' and 'purchase-list' beside this route never arrive
 * here as ids.
 */
export const FarePassViewRoute = defineRoute(
  'FarePassView',
  '/payments/fare-passes/[id]',
  FarePassViewParamSchema,
)
export const FarePassPurchaseListRoute = defineRoute(
  'FarePassPurchaseList',
  '/payments/fare-passes/purchase-list',
)

export const FarePassPurchaseParamSchema = z.object({
  farePassId: text,
  paymentMethodId: text.optional(),
})

export const FarePassPurchaseRoute = defineRoute(
  'FarePassPurchase',
  '/payments/fare-passes/purchase',
  FarePassPurchaseParamSchema,
  withPayment,
)
export const TicketListRoute = defineRoute('TicketList', '/payments/tickets')
export const TicketSelectRoute = defineRoute('TicketSelect', '/payments/tickets/select')

/**
 * `riderOptions` stays plain text here; whoever reads it has to decode it. The first three are
 * required, and leaving out one of them fails the parse.
 */
export const TicketPurchaseParamSchema = z.object({
  ticketOptionKey: text,
  expiryOptionKey: text,
  riderOptions: text,
  paymentMethodId: text.optional(),
})

export const TicketPurchaseRoute = defineRoute(
  'TicketPurchase',
  '/payments/tickets/purchase',
  TicketPurchaseParamSchema,
  withPayment,
)

export const TicketActivatedParamSchema = z.object({
  id: text,
})

export const TicketViewRoute = defineRoute(
  'TicketView',
  '/payments/tickets/[id]',
  TicketActivatedParamSchema,
)
