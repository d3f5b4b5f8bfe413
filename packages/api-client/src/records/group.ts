import type { Approval } from './approval'
import type { StoredRecord } from './storedRecord'
import type { RiderExportStub } from './user'
import type { GroupMembershipStatus, GroupStatus, TransitMode } from '../vocabulary/group'

/** A group whose members may use more services or payment methods. */
export type Group = {
  id?: string
  createdAt?: number
  updatedAt?: number
  name: string
  /** Riders join with it. */
  secretCode: string
  description?: string | null
  status?: GroupStatus
}

export type GroupMembershipResponse = StoredRecord & {
  userId: string
  groupId: string
  group: { name: string; description: string | null }
  user?: Omit<RiderExportStub, 'middleName'>
  metadata: Record<string, unknown>
  status: GroupMembershipStatus
  /** Null for never. */
  expiryTs: number | null
  /** Null for at once. */
  startTs: number | null
  /** What the membership approves its member for. */
  approvals?: Approval[]
  transitModeApprovals?: TransitMode[]
  groupConditionIds?: string[]
  conditions?: { id: string; name: string }[]
}
