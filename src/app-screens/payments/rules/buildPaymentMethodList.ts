import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import { PaymentMethodTypeConfigType } from '@quillon/api-client/vocabulary/paymentMethod'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import { getBrandRules, type SavedKind } from './brands'
import { getShortPaymentMethodName } from './paymentMethodName'
import {
  findOfferedCashType,
  getPaymentMethodTypeDescription,
  getProviderTypeFromBrand,
  isPaymentMethodEnabledForRider,
  isPaymentMethodTypeEnabledForRider,
  isTypeTaken,
  type PayableService,
} from './paymentTypeRules'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

/** The kinds of choice, in the order in which every list has them. */
export const PaymentMethodType = defineEnum([
  'cash',
  'wallet',
  'card',
  'unknown',
  'custom',
  'ticket',
])
export type PaymentMethodType = EnumValue<typeof PaymentMethodType>

type BareKind = Exclude<PaymentMethodType, SavedKind>

/** One way to pay: a saved method, or a type that needs none. */
export type PaymentMethodListItem = { order: number; title: string; description?: string } & (
  | { type: SavedKind; paymentMethod: PaymentMethod }
  | { type: BareKind; paymentMethod: PaymentMethodTypeRecord }
)

/** What is left out restricts nothing; an empty list allows nothing. */
export type PaymentMethodListOptions = {
  allowedPaymentMethods?: readonly PaymentMethodType[]
  allowedPaymentMethodTypeIds?: readonly string[]
  allowedPaymentMethodProviders?: readonly string[]
  service?: PayableService
  riderGroupIds?: readonly string[]
}

const orderOf = (kind: PaymentMethodType) => Object.values(PaymentMethodType).indexOf(kind) + 1

/** The ways to pay that a context allows, by kind. */
export function buildPaymentMethodList({
  allowedPaymentMethods: kinds,
  allowedPaymentMethodTypeIds: typeIds,
  allowedPaymentMethodProviders: providers,
  service,
  riderGroupIds,
}: PaymentMethodListOptions = {}): PaymentMethodListItem[] {
  const isKindAllowed = (kind: PaymentMethodType) => kinds?.includes(kind) ?? true
  const isTypeAllowed = (typeId: string) => typeIds?.includes(typeId) ?? true
  const { selectPaymentMethod: texts } = st.screens

  function offerType(
    type: BareKind,
    record: PaymentMethodTypeRecord | null,
    untitled = '',
  ): PaymentMethodListItem[] {
    if (!record || !isKindAllowed(type) || !isTypeAllowed(record.id)) return []
    if (riderGroupIds && !isPaymentMethodTypeEnabledForRider(record, riderGroupIds)) return []
    const title = record.name.trim() || untitled
    const description = getPaymentMethodTypeDescription(record.id)
    return [{ type, order: orderOf(type), title, description, paymentMethod: record }]
  }

  function offerMethod(method: PaymentMethod): PaymentMethodListItem[] {
    const provider = getProviderTypeFromBrand(method.brand)
    if (!isTypeAllowed(method.paymentMethodTypeId)) return []
    if (providers && !(provider && providers.includes(provider))) return []
    if (riderGroupIds && !isPaymentMethodEnabledForRider(method, riderGroupIds)) return []
    // Where its own kind isn't asked for, any method passes as a card.
    const type = [getBrandRules(method.brand).kind, PaymentMethodType.Card].find(isKindAllowed)
    if (!type) return []
    const title = getShortPaymentMethodName(method)
    const description = getPaymentMethodTypeDescription(method.paymentMethodTypeId)
    return [{ type, order: orderOf(type), title, description, paymentMethod: method }]
  }

  const hasTickets = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Tickets)
  const { ticketPaymentMethodType } = PaymentMethodTypeStore
  return [
    ...offerType('cash', findOfferedCashType(service), texts.cashTitle()),
    ...PaymentMethodStore.paymentMethods.flatMap(offerMethod),
    ...findCustomTypes(service).flatMap((type) => offerType('custom', type)),
    ...offerType('ticket', hasTickets ? ticketPaymentMethodType : null, texts.tickets()),
  ].sort((one, other) => one.order - other.order)
}

/** An organisation's own arrangements, beside cash, for which the rider has saved nothing. */
function findCustomTypes(service?: PayableService) {
  const { paymentMethodTypes, cashPaymentMethodType } = PaymentMethodTypeStore
  const savedTypeIds = PaymentMethodStore.paymentMethods.map((method) => method.paymentMethodTypeId)
  return paymentMethodTypes.filter(
    ({ id, configType, paymentProviderId }) =>
      configType === PaymentMethodTypeConfigType.None &&
      !paymentProviderId &&
      id !== cashPaymentMethodType?.id &&
      !savedTypeIds.includes(id) &&
      (!service || isTypeTaken(id, service)),
  )
}
