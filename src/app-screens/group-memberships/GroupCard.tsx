import { StyleSheet, View } from 'react-native'

import type { Group, GroupMembershipResponse } from '@quillon/api-client/records/group'

import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { MetadataField } from '@/design-system/rows/MetadataField'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

type Props = {
  group: Group
  groupMembership: Pick<GroupMembershipResponse, 'createdAt' | 'expiryTs'>
}

/** What a group is, and since when and how long the rider belongs to it. */
export function GroupCard({ group, groupMembership: { createdAt, expiryTs } }: Props) {
  const texts = st.screens.group
  return (
    <View style={styles.card}>
      <View style={styles.group}>
        <IconCircle
          icon="users"
          size={64}
          innerIconSize={28}
          backgroundColor={ThemeColors.interactivePrimary}
        />
        <Heading variant="headingXSmall" textCenter>
          {group.name}
        </Heading>
        {group.description ? (
          <Text variant="bodyMedium" textCenter>
            {group.description}
          </Text>
        ) : null}
      </View>
      <MetadataField
        label={texts.joinDate()}
        value={formatTimeAccordingToOrg({ value: createdAt, showDate: true, showTime: false })}
      />
      <MetadataField
        label={texts.expiryDateTime()}
        value={
          expiryTs === null
            ? texts.noExpiry()
            : formatTimeAccordingToOrg({ value: expiryTs, showDate: true, dateFormat: 'll' })
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  group: { alignItems: 'center', gap: 8 },
})
