/*
 * Centres a message in its box: an icon in a circle, a title, a text and an action, of which only
 * the title is required. Nothing is drawn for a part that is missing, so it leaves no gap either.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { GlyphIcon } from '../icons/GlyphIconWrapper'
import { IconCircle } from '../icons/IconCircle'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type EmptyViewProps = {
  title: string
  /**
   * An empty string is treated as no text.
   */
  text?: string
  icon?: GlyphIcon
  /** A button that leads on. */
  action?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Says that there is nothing yet, and what to do about it. */
export const EmptyView = ({ title, text, icon, action, style }: EmptyViewProps) => (
  <View style={[styles.box, style]}>
    {icon && (
      <IconCircle
        icon={icon}
        size={72}
        innerIconSize={30}
        color={ThemeColors.interactiveHighContrast}
        backgroundColor={ThemeColors.interactiveLowContrast}
        style={styles.icon}
      />
    )}
    <Text variant="headingXXSmall" textCenter ph16>
      {title}
    </Text>
    {text ? (
      <Text variant="bodyMedium" color="contentSecondary" textCenter ph16>
        {text}
      </Text>
    ) : null}
    {action && <View style={styles.action}>{action}</View>}
  </View>
)

/**
 * `flexGrow` lets the box fill a taller parent, so that the content stands in its middle. The
 * action stretches across the box although the other parts are centred, which lets a button take
 * the full width.
 */
const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 32,
    paddingHorizontal: 16,
  },
  icon: { marginBottom: 16 },
  action: { alignSelf: 'stretch', marginTop: 16 },
})
