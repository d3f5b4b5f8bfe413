import { dismissTo } from '@/app-core/routing/navigation'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { LargeTitleScrollWrapper } from '@/design-system/scroll-screens/LargeTitleScrollWrapper'
import { LoadedContent } from '@/design-system/states/LoadedContent'

import { GroupMembershipForm } from './GroupMembershipForm'
import { useGetGroupMembershipQuery } from './queries/useGetGroupMembershipQuery'
import { useGetGroupQuery } from './queries/useGetGroupQuery'

/** One membership. What can't be loaded leads back to the list of them. */
export function GroupMembershipDetailsScreen({ id }: { id: string }) {
  const membership = useGetGroupMembershipQuery(id)
  const group = useGetGroupQuery(membership.data?.groupId)
  const isMissing = (membership.isError && !membership.data) || (group.isError && !group.data)
  useFocusCallback(() => {
    if (isMissing) dismissTo('GroupMembershipsList')
  }, [isMissing])

  if (isMissing) return null
  if (membership.data && group.data) {
    return <GroupMembershipForm groupMembership={membership.data} group={group.data} />
  }
  return (
    <LargeTitleScrollWrapper canDismiss hideTitle style={{ flex: 1 }}>
      <LoadedContent<unknown> query={membership.data ? group : membership} />
    </LargeTitleScrollWrapper>
  )
}
