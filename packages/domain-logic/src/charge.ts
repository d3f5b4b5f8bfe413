/*
 * Defines the states of a charge and groups some of them for callers that revert charges or count
 * captured ones.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const ChargeStatus = defineEnum([
  'requiresAction',
  'pending',
  'processing',
  'succeeded',
  'failed',
  'refunded',
  'cancelled',
  'deferred',
  'grouped',
])
export type ChargeStatus = EnumValue<typeof ChargeStatus>

/**
 * Both captured statuses are also revertable; pending and deferred charges are revertable without
 * being captured.
 */
export const ChargeSemantics = {
  REVERTABLE_STATUSES: [
    ChargeStatus.Pending,
    ChargeStatus.Processing,
    ChargeStatus.Succeeded,
    ChargeStatus.Deferred,
  ] as readonly ChargeStatus[],
  CAPTURED_STATUSES: [ChargeStatus.Processing, ChargeStatus.Succeeded] as readonly ChargeStatus[],
}
