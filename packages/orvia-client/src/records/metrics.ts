/**
 * Shapes the answers to metrics requests, one for each family of figures, told apart by the
 * literal in `type`. Both `type` and `data` are optional, so a reader has to check that `data` is
 * there before using a total.
 */
export type CaseMetricsResponse = {
  type?: 'cases'
  data?: {
    totalCreatedCases: number
    totalActiveCases: number
    totalArchivedCases: number
    totalInProgressCases: number
    totalDoneCases: number
    totalStatusCases: Record<string, number>
    totalCreatedCasesBins: unknown[]
  }
}

export type AssignmentMetricsResponse = {
  type?: 'assignment'
  data?: {
    totalAssignedCases: number
    totalUnassignedCases: number
    totalAssignedCasesBins: unknown[]
  }
}

export type GroupMembershipMetricsResponse = {
  type?: 'groupMemberships'
  data?: {
    totalCreatedGroupMemberships: number
    totalExpiredGroupMemberships: number
    totalCreatedGroupMembershipsBins: unknown[]
  }
}
