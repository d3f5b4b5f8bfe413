import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { NoteAction, type NoteType } from '@/app-core/routing/tripVocabulary'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { getNoteTitle } from '@/app-screens/plan-trip/rules/getNoteTitle'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import {
  FocusPreservedHapticPressable,
  type FocusPreservedHapticPressableProps,
} from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = {
  type: NoteType
  action: NoteAction
  onPress: (type: NoteType, action: NoteAction) => void
  iconSize?: number
  textStyle?: StyleProp<TextStyle>
  hitSlop?: FocusPreservedHapticPressableProps['hitSlop']
  style?: StyleProp<ViewStyle>
}

/** Leads to what the rider tells the driver about an end of the trip. */
export const LocationNotesAction = ({
  type,
  action,
  onPress,
  iconSize = 16,
  textStyle,
  hitSlop,
  style,
}: Props) =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableLocationNotesInRiderApp) ? null : (
    <FocusPreservedHapticPressable
      hitSlop={hitSlop}
      onPress={() => onPress(type, action)}
      style={[styles.link, style]}
    >
      <GlyphIconWrapper
        icon={action === NoteAction.Edit ? 'pen' : 'plus'}
        size={iconSize}
        color={ThemeColors.interactivePrimary}
        scaleWithFont
      />
      <Text variant="bodyMedium" color="interactivePrimary" flexShrink1 style={textStyle}>
        {getNoteTitle(type, action)}
      </Text>
    </FocusPreservedHapticPressable>
  )

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
})
