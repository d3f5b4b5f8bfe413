import { StyleSheet, View } from 'react-native'

import { GroupMembershipStatus } from '@quillon/api-client/vocabulary/group'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { useListGroupMembershipsQuery } from './queries/useListGroupMembershipsQuery'

/** The groups of riders that the rider belongs to, and the way into another one. */
export function GroupMembershipsScreen() {
  const memberships = useListGroupMembershipsQuery({
    userId: AuthenticatorHelper.rider?.id,
    status: GroupMembershipStatus.Active,
  })
  return (
    <LargeTitleScrollView title={st.screens.account.groupMemberships()} isDismissible>
      <View style={styles.rows}>
        <ListItemButton
          id="join-group"
          title={st.screens.group.joinGroup()}
          leftSlot={
            <IconCircle
              icon="users-medical"
              size={32}
              backgroundColor={ThemeColors.interactivePrimary}
            />
          }
          onPress={() => routeTo('GroupMembershipAdd')}
          buttonStyle={styles.row}
        />
        <LoadedContent isInset query={memberships}>
          {(known) =>
            known.map(({ id, group }) => (
              <ListItemButton
                key={id}
                id={`group-membership-${id}`}
                title={group.name}
                leftSlot={<GlyphIconWrapper icon="users" size={20} />}
                rightSlot={<GlyphIconWrapper icon="chevron-right" size={16} />}
                onPress={() => routeTo('GroupMembershipDetails', { params: { id } })}
                buttonStyle={styles.row}
              />
            ))
          }
        </LoadedContent>
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  rows: { flexGrow: 1, gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  row: { borderRadius: 12 },
})
