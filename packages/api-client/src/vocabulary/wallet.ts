/*
 * Declares the kinds of wallet transaction and a filter by the sign of a change, where zero is its
 * own case.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const WalletTransactionType = defineEnum(['topUp', 'autoTopUp', 'refund', 'spend'])
export type WalletTransactionType = EnumValue<typeof WalletTransactionType>

export const AmountChangedFilter = defineEnum(['positive', 'negative', 'zero'])
export type AmountChangedFilter = EnumValue<typeof AmountChangedFilter>
