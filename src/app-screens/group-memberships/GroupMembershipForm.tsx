import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import type { Group, GroupMembershipResponse } from '@quillon/api-client/records/group'
import { NativeObjectType } from '@quillon/api-client/vocabulary/customField'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { useCustomFieldsQuery } from '@/app-screens/profile/queries/useCustomFieldsQuery'
import { ScrollingPage } from '@/design-system/layout/Page'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { LargeTitleScrollWrapper } from '@/design-system/scroll-screens/LargeTitleScrollWrapper'
import { LoadingShimmer } from '@/design-system/shimmer/LoadingShimmer'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Spinner } from '@/design-system/states/Spinner'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { showAlert } from '@/device/alert'
import { AlertButtonStyle } from '@/device/alert/types'
import { st } from '@/locales'

import { finishChange } from './finishChange'
import { GroupCard } from './GroupCard'
import { MembershipFields } from './MembershipFields'
import { leaveGroup } from './queries/membershipChanges'

type Props = { groupMembership: GroupMembershipResponse; group: Group }

const texts = st.screens.group

/** What the rider's membership in a group says, and the way out of it. */
export function GroupMembershipForm({ groupMembership, group }: Props) {
  const customFields = useCustomFieldsQuery(NativeObjectType.GroupMembership)
  const page = useRef<ScrollView>(null)
  const { isBusy: isLeaving, run } = useSingleRun()
  const leadOn = useLeadOn()

  async function leave() {
    try {
      await leaveGroup(groupMembership.groupId)
    } catch (error) {
      Logger.error('Error while leaving group', { error })
      ErrorHelper.displayErrorAlert(error)
      return
    }
    await finishChange(texts.leaveConfirmation(), leadOn)
  }

  return (
    <LargeTitleScrollWrapper canDismiss hideTitle style={styles.screen}>
      <ScrollingPage ref={page} contentContainerStyle={styles.content}>
        <GroupCard group={group} groupMembership={groupMembership} />
        <LoadedContent isInset query={customFields} placeholder={<LoadingShimmer />}>
          {(fields) => (
            <MembershipFields
              groupMembership={groupMembership}
              customFields={fields}
              isDisabled={isLeaving}
              scrollToTop={() => page.current?.scrollTo({ y: 0, animated: true })}
            />
          )}
        </LoadedContent>
        <ListItemButton
          title={texts.leaveButton()}
          titleStyle={styles.leave}
          rightSlot={isLeaving && <Spinner />}
          isBusy={isLeaving}
          onPress={() => askToLeave(group.name, () => void run(leave))}
          buttonStyle={styles.row}
        />
      </ScrollingPage>
    </LargeTitleScrollWrapper>
  )
}

function askToLeave(groupName: string, onConfirm: () => void) {
  showAlert(
    texts.leaveAlertTitle(),
    texts.leaveAlertText({ groupName }),
    [
      { text: st.common.buttonCancel(), style: AlertButtonStyle.Cancel },
      { text: texts.leaveButton(), style: AlertButtonStyle.Destructive, onPress: onConfirm },
    ],
    { cancelable: false },
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundSecondary },
  content: { gap: 24, paddingTop: 0, paddingHorizontal: 16 },
  leave: { color: ThemeColors.negativePrimary },
  row: { borderRadius: 12 },
})
