import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { ProfileImage } from '@/design-system/images/ProfileImage'
import { Text } from '@/design-system/text/Text'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

type Props = {
  firstName?: string | null
  lastName?: string | null
  photoUrl?: string | null
  style?: StyleProp<ViewStyle>
}

/** Says for whom a trip is. */
export const UserPill = ({ firstName, lastName, photoUrl, style }: Props) => (
  <View style={[styles.pill, style]}>
    <ProfileImage user={{ photoUrl }} height={20} iconSize={10} />
    <Text variant="bodySmall" style={styles.name}>
      {UserNameFormatter.formatUserName({ firstName, lastName }) || st.common.unknownUser()}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    marginTop: 4,
    paddingVertical: 4,
    paddingLeft: 4,
    paddingRight: 12,
    borderRadius: 16,
    backgroundColor: ThemeColors.backgroundTertiary,
  },
  name: { flexShrink: 1 },
})
