import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'
import { DAY, MINUTE } from '@quillon/time/units'

import { SlotType } from './slot'

export const DutyStatus = defineEnum(['scheduled', 'inProgress', 'completed', 'cancelled'])
export type DutyStatus = EnumValue<typeof DutyStatus>

export const DutySemantics = {
  earliestAllowedDutyStart: 5 * MINUTE,

  isStartingDutyTooEarly: (duty: { startRequestedTs: number }, startTs: number) =>
    startTs <= duty.startRequestedTs - DutySemantics.earliestAllowedDutyStart,

  /** Completing the start location is what starts a duty; every other slot waits for that. */
  canCompleteSlot(duty: { status: DutyStatus }, slot: { type: SlotType }): boolean {
    const startsDuty = slot.type === SlotType.StartLocation
    return duty.status === (startsDuty ? DutyStatus.Scheduled : DutyStatus.InProgress)
  },
}

export const DutyValidation = {
  DURATION_LIMIT: 2 * DAY,

  isDurationValid: (startTs: number, endTs: number) =>
    endTs - startTs <= DutyValidation.DURATION_LIMIT,
  isStartBeforeEnd: (startTs: number, endTs: number) => startTs < endTs,
}

/** For fleets whose drivers accept or reject the requests that they are offered. */
export const AcceptRejectDutyLogic = {
  /** An offer is due while all of the request's slots come after every other slot. */
  requiresSendingOffer(
    slots: readonly { requestId?: string | null }[],
    requestId: string,
  ): boolean {
    const belongsToRequest = slots.map((slot) => slot.requestId === requestId)
    return belongsToRequest.indexOf(true) > belongsToRequest.lastIndexOf(false)
  },
}
