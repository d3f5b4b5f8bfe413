import type { StoredRecord } from '@quillon/api-client/records/storedRecord'

import type { CaseObjectLinkType, SuggestedActionType } from '../vocabulary/case'

/** The generated summary of a case. */
export type CaseSummary = StoredRecord & {
  caseId: string
  prompt: string
  summary: { title: string; body: string }[]
  investigationResult?: { fullReport: string; summary: string }
  thinkingSteps?: { thought: string; outcome: string }[]
  suggestedFollowUpQuestions: string[]
  suggestedActions: SuggestedAction[]
  /** Cases that may be duplicates, with a score and a reason. */
  suggestedDuplicates: {
    caseId: string
    displayId?: string
    score: number
    reason: string
    metadata: { riderId?: string; driverId?: string; createdAt: string; daysDifference: number }
  }[]
  investigationStatus: 'idle' | 'queued' | 'in_progress'
}

export type SuggestedAction = {
  id: string
  type: SuggestedActionType
  isApplied: boolean
  confidence: number
  reasoning: string
  data: Record<string, unknown>
}

export type Recommendation = {
  confidence: number
  reasoning: string
}

export type RecommendedTag = Recommendation & {
  caseTypeTagId: string
  tagTitle: string
}

export type RecommendedObjectLink = Recommendation & {
  objectType: CaseObjectLinkType
  objectId: string
}
