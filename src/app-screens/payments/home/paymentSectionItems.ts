import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import { ConnectedAccountType } from '@quillon/api-client/vocabulary/paymentMethod'
import { PaymentMethodBrand } from '@quillon/domain-logic/payment'

import { routeTo } from '@/app-core/routing/navigation'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import type { GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { st } from '@/locales'

import { getBrandRules } from '../rules/brands'
import { buildDefaultPaymentMethod } from '../rules/defaultChoice'
import { getShortPaymentMethodName } from '../rules/paymentMethodName'
import { getPaymentMethodTypeDescription } from '../rules/paymentTypeRules'
import { PaymentMethodStore } from '../stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '../stores/PaymentMethodTypeStore'

/** One row of the payments' home. */
export type PaymentSectionItem = {
  id: string
  title: string
  description?: string
  icon: GlyphIcon
  /** Absent where there is nothing to open. */
  onPress?: () => void
  /** The row adds something, while all others show what there is. */
  isAddition?: boolean
  isLoading?: boolean
}

const texts = st.screens.selectPaymentMethod

export const buildCashItem = ({ id, name }: PaymentMethodTypeRecord): PaymentSectionItem => ({
  id: 'cash',
  title: name.trim() || texts.cashTitle(),
  description: getPaymentMethodTypeDescription(id),
  icon: 'money-bill',
})

export const buildNewWalletItem = (): PaymentSectionItem => ({
  id: 'wallet',
  title: getShortPaymentMethodName({
    connectedAccountType: ConnectedAccountType.Wallet,
    brand: PaymentMethodBrand.Wallet,
    balance: 0,
  }),
  icon: 'wallet',
  onPress: () => routeTo('Wallet'),
})

export function buildSavedItem(method: PaymentMethod): PaymentSectionItem {
  const { id, brand, paymentMethodTypeId } = method
  const { kind } = getBrandRules(brand)
  return {
    id,
    title: getShortPaymentMethodName(method),
    // What a card is for needs no words.
    description: kind === 'card' ? undefined : getPaymentMethodTypeDescription(paymentMethodTypeId),
    icon: kind === 'wallet' ? 'wallet' : 'credit-card',
    onPress: () => openSavedMethod(method),
  }
}

function openSavedMethod({ id, brand }: PaymentMethod) {
  const { page } = getBrandRules(brand)
  if (page === 'Wallet') routeTo(page)
  else routeTo(page, { params: { id } })
}

export const buildAddItem = (onPress: () => void, isLoading: boolean): PaymentSectionItem => ({
  id: 'add-card',
  title: texts.addCard(),
  icon: 'plus',
  onPress,
  isAddition: true,
  isLoading,
})

/** A way to pay that is bought on a page of the organisation's. */
export function buildLinkItem(type: PaymentMethodTypeRecord): PaymentSectionItem {
  const uri = type.purchaseButtonLink?.trim()
  return {
    id: type.id,
    title: type.name,
    description: getPaymentMethodTypeDescription(type.id),
    icon: 'ticket',
    onPress: uri ? () => void WebViewHelper.handleLink({ uri }) : undefined,
  }
}

export const buildTicketItem = ({ id, name }: PaymentMethodTypeRecord): PaymentSectionItem => ({
  id: 'ticket',
  title: name.trim() || texts.tickets(),
  description: getPaymentMethodTypeDescription(id),
  icon: 'ticket',
  onPress: () => routeTo('TicketList'),
})

export const buildFarePassItem = (): PaymentSectionItem => ({
  id: 'fare-pass',
  title: texts.farePasses(),
  icon: 'credit-card-blank',
  onPress: () => routeTo('FarePassList'),
})

export const buildPromoItem = (): PaymentSectionItem => ({
  id: 'promo',
  title: texts.promoCodes(),
  icon: 'badge-percent',
  onPress: () => routeTo('PromoList'),
})

export const buildDefaultItem = (): PaymentSectionItem => ({
  id: 'default-payment-method',
  title: texts.defaultPaymentMethod(),
  description: getShortPaymentMethodName(
    PaymentMethodStore.defaultPaymentMethod ??
      buildDefaultPaymentMethod(true, PaymentMethodTypeStore.cashPaymentMethodType),
  ),
  icon: 'credit-card',
  onPress: () => routeTo('PaymentsDefault'),
})
