import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

import {
  buildAddItem,
  buildCashItem,
  buildDefaultItem,
  buildFarePassItem,
  buildLinkItem,
  buildNewWalletItem,
  buildPromoItem,
  buildSavedItem,
  buildTicketItem,
  type PaymentSectionItem,
} from './paymentSectionItems'
import { getBrandRules, type SavedKind } from '../rules/brands'
import {
  findOfferedCashType,
  isPaymentMethodEnabledForRider,
  isPaymentMethodTypeEnabledForRider,
} from '../rules/paymentTypeRules'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

export type PaymentSection = { id: string; title?: string; data: PaymentSectionItem[] }

type Options = {
  handleAddPaymentMethod: () => void
  isPaymentSheetLoading: boolean
  riderGroupIds: readonly string[]
}

/** Everything that the rider can pay with, and what belongs to it. What isn't offered has no section. */
export function getAllPaymentMethodItems({
  handleAddPaymentMethod,
  isPaymentSheetLoading,
  riderGroupIds,
}: Options): PaymentSection[] {
  const types = PaymentMethodTypeStore
  const has = (flag: FeatureFlag) => AuthenticatorHelper.hasFeatureFlag(flag)
  const isForRider = (type: PaymentMethodTypeRecord | null): type is PaymentMethodTypeRecord =>
    isPaymentMethodTypeEnabledForRider(type, riderGroupIds)

  const saved = PaymentMethodStore.paymentMethods.filter((method) =>
    isPaymentMethodEnabledForRider(method, riderGroupIds),
  )
  const savedOf = (kind: SavedKind) =>
    saved.filter(({ brand }) => getBrandRules(brand).kind === kind).map(buildSavedItem)

  const cash = [findOfferedCashType()].filter(isForRider).map(buildCashItem)
  const newWallet = [findNewWalletType()].filter(isForRider).map(buildNewWalletItem)
  const wallets = [...newWallet, ...savedOf('wallet')]
  const cards = savedOf('card')
  const addable = [types.cardPaymentMethodType, types.nimocaPaymentMethodType].filter(isForRider)
  const isAddable = cards.length > 0 || addable.length > 0
  const links = types.paymentMethodTypes.filter((type) => type.purchaseButtonEnabled)
  const tickets = has(FeatureFlag.Tickets) ? [types.ticketPaymentMethodType] : []
  const farePasses = has(FeatureFlag.FarePasses) ? [buildFarePassItem()] : []
  const hasDefault = [cash, wallets, cards, farePasses].some(({ length }) => length > 0)

  return [
    { id: 'cash', data: cash },
    { id: 'wallet', data: wallets },
    {
      id: 'card',
      data: isAddable
        ? [...cards, buildAddItem(handleAddPaymentMethod, isPaymentSheetLoading)]
        : cards,
    },
    { id: 'unknown', data: savedOf('unknown') },
    ...links.filter(isForRider).map((type) => ({ id: type.id, data: [buildLinkItem(type)] })),
    { id: 'ticket', data: tickets.filter(isForRider).map(buildTicketItem) },
    { id: 'farePass', data: farePasses },
    { id: 'promo', data: has(FeatureFlag.Promos) ? [buildPromoItem()] : [] },
    {
      id: 'preferences',
      title: st.screens.selectPaymentMethod.preferences(),
      data: hasDefault ? [buildDefaultItem()] : [],
    },
  ].filter(({ data }) => data.length > 0)
}

/** The type of wallet that a rider without one can open by paying in. */
function findNewWalletType() {
  const { walletPaymentMethodType } = PaymentMethodTypeStore
  const provider = PaymentMethodTypeStore.getPaymentProviderByType('wallet')
  const hasWallet = PaymentMethodStore.paymentMethods.some(({ brand }) => brand === 'wallet')
  return provider?.config?.clientSafe?.canTopUpFromRider && !hasWallet
    ? walletPaymentMethodType
    : null
}
