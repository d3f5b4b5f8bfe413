import { z } from 'zod'

import type { Case } from '@quillon/orvia-client/records/cases'
import type { CaseStatus, CaseType } from '@quillon/orvia-client/records/caseTypes'

import { listAnswer } from '../core/list'

/** Riders' matters that the organisation's staff look after. A rider sees the own ones only. */
export const cases = [
  listAnswer('GET /orvia/cases', {
    filters: { userId: z.uuid().optional() },
    rows: ({ agency, rider, query: { userId = rider.id } }): Case[] =>
      userId === rider.id ? agency.cases.where({ userId }) : [],
  }),
  listAnswer('GET /orvia/caseTypes', { rows: ({ agency }): CaseType[] => agency.caseTypes.all }),
  listAnswer('GET /orvia/caseStatuses', {
    rows: ({ agency }): CaseStatus[] => agency.caseStatuses.all,
  }),
]
