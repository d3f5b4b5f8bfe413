import type { UserFleetAgreement } from '@quillon/api-client/client/userFleetAgreements'
import type { EstimateService } from '@quillon/api-client/records/estimate'
import type { FleetStub } from '@quillon/api-client/records/fleet'
import { Time } from '@quillon/time/Time'
import { DAY } from '@quillon/time/units'

type Agreements = readonly Pick<UserFleetAgreement, 'fleetStub' | 'agreed' | 'lastAskedTs'>[]

/** Who doesn't want to agree is left alone for so long. */
const pause = 30 * DAY

/** Outside fleets carry only riders who have agreed to it. */
export const FleetAgreementHelper = {
  /** The fleets that the rider is to be asked about, by id, each once. */
  getRestrictedFleets(
    services: readonly Pick<EstimateService, 'serviceLinkedFleets'>[] | undefined,
    agreements: Agreements,
  ): Map<string, FleetStub> {
    const fleets = (services ?? [])
      .flatMap(({ serviceLinkedFleets }) => serviceLinkedFleets)
      .filter(
        ({ id, agreementRequired }) =>
          agreementRequired && FleetAgreementHelper.fleetRequiresAgreement(agreements, id),
      )
    return new Map(fleets.map((fleet) => [fleet.id, fleet]))
  },

  /** Every answer is kept: one consent counts for good, and else the latest refusal. */
  fleetRequiresAgreement(agreements: Agreements, fleetId: string): boolean {
    const answers = agreements.filter(({ fleetStub }) => fleetStub.id === fleetId)
    if (answers.some(({ agreed }) => agreed)) return false
    const lastAskedTs = Math.max(...answers.map((answer) => answer.lastAskedTs))
    return Time.getNowTs() - lastAskedTs > pause
  },
}
