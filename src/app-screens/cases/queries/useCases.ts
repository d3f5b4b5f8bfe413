import { useQuery } from '@tanstack/react-query'

import type { Case } from '@quillon/orvia-client/records/cases'
import type { CaseStatus, CaseType } from '@quillon/orvia-client/records/caseTypes'

import { OrviaClientBuilder } from '@/app-core/clients/OrviaClientBuilder'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

export type ListedCase = {
  id: string
  createdAt: number
  type?: string
  status?: { label: string; theme: string | null }
}

/** The rider's cases, newest first. */
export function useCases() {
  const userId = AuthenticatorHelper.userId ?? undefined
  return useQuery({
    queryKey: ['cases', userId],
    async queryFn() {
      const client = OrviaClientBuilder.build()
      const { data: cases } = await client.cases.list({ userId }, true)
      const types = await client.caseTypes.list({ ids: idsOf(cases, 'caseTypeId') }, true)
      const statuses = await client.caseStatuses.list({ ids: idsOf(cases, 'statusId') }, true)
      return listCases(cases, types.data, statuses.data)
    },
    enabled: Boolean(userId),
  })
}

const idsOf = (cases: readonly Case[], key: 'caseTypeId' | 'statusId') => [
  ...new Set(cases.map((each) => each[key])),
]

/** Riders get the names that are meant for them, where there are any: forms leave empty ones, too. */
export function listCases(
  cases: readonly Case[],
  types: readonly Pick<CaseType, 'id' | 'name' | 'riderInterfaceName'>[],
  statuses: readonly Pick<CaseStatus, 'id' | 'label' | 'riderInterfaceLabel' | 'theme'>[],
): ListedCase[] {
  const listed = cases.map(({ id, createdAt, caseTypeId, statusId }) => {
    const type = types.find((each) => each.id === caseTypeId)
    const status = statuses.find((each) => each.id === statusId)
    return {
      id,
      createdAt,
      type: type && (type.riderInterfaceName?.trim() || type.name.trim()),
      status: status && {
        label: status.riderInterfaceLabel?.trim() || status.label.trim(),
        theme: status.theme,
      },
    }
  })
  return listed.sort((a, b) => a.createdAt - b.createdAt).reverse()
}
