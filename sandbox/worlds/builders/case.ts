import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { CaseStatus, CaseType } from '@quillon/orvia-client/records/caseTypes'

import type { Agency, World } from '../../core/World'

type Given = {
  type: Pick<CaseType, 'name'> & Partial<CaseType>
  status: Pick<CaseStatus, 'label' | 'theme'> & Partial<CaseStatus>
  /** In seconds before now. */
  age: number
}

/** Opens a case for the rider; its kind and its state are added when they are new. */
export function addCase(
  world: World,
  agency: Agency,
  rider: RiderMeResponse,
  { type, status, age }: Given,
) {
  const caseType =
    agency.caseTypes.where({ name: type.name })[0] ??
    agency.caseTypes.add({
      ...world.stamp(),
      key: type.name.toLowerCase().replace(/\W+/g, '-'),
      status: 'active',
      product: 'orvia',
      summaryPrompt: null,
      displayIdPrefix: null,
      templateKey: null,
      ...type,
    })
  const caseStatus =
    agency.caseStatuses.where({ caseTypeId: caseType.id, label: status.label })[0] ??
    agency.caseStatuses.add({
      ...world.stamp(),
      caseTypeId: caseType.id,
      status: 'active',
      stage: 'inProgress',
      key: status.label.toLowerCase().replace(/\W+/g, '-'),
      order: 'a',
      ...status,
    })
  const stamp = world.stamp()
  return agency.cases.add({
    ...stamp,
    createdAt: stamp.createdAt - age,
    userId: rider.id,
    caseTypeId: caseType.id,
    statusId: caseStatus.id,
    note: null,
    createdInterface: 'adminInterface',
  })
}
