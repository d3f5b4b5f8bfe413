import { StyleSheet } from 'react-native'

import { Language } from '@quillon/localization/languages'

import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { LanguageHelper } from '@/locales/LanguageHelper'

type Props = { id: string; label: string; icon: GlyphIcon; onPress: () => void }

export const FavoritePill = ({ id, label, icon, onPress }: Props) => (
  <FocusPreservedHapticPressable id={id} aria-label={label} onPress={onPress} style={styles.pill}>
    <GlyphIconWrapper icon={icon} size={16} color={ThemeColors.contentPrimary} />
    <Text
      numberOfLines={1}
      ellipsizeMode="tail"
      style={LanguageHelper.getCurrentLanguageCode() !== Language.English && styles.short}
    >
      {label}
    </Text>
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 18,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: ThemeColors.borderSecondary,
    backgroundColor: ThemeColors.backgroundPrimary,
    // The row would cut one around it.
    ...insetFocusRing,
  },
  short: { maxWidth: 200 },
})
