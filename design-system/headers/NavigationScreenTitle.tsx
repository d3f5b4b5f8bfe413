import { StyleSheet, View, type AccessibilityRole } from 'react-native'

import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'

import { useFontScale } from '@/device/font-scale'

import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'
import { Heading } from '../text/Heading'
import type { TextProps } from '../text/Text'

export type NavigationScreenTitleProps = Pick<
  TextProps,
  'variant' | 'adjustsFontSizeToFit' | 'minimumFontScale' | 'role'
> & {
  title?: string
  align?: 'left' | 'center' | 'right'
  color?: ThemeColorToken
  nopad?: boolean
  accessibilityRole?: AccessibilityRole
  /** Says the title to a screen reader, and again whenever it changes. */
  liveArea?: boolean
}

/** A header's title: on one line, unless the reader has enlarged the texts. */
export function NavigationScreenTitle({
  title,
  align = 'center',
  variant = 'screenTitle',
  nopad = false,
  adjustsFontSizeToFit = true,
  minimumFontScale = 0.8,
  accessibilityRole = 'header',
  liveArea = false,
  ...rest
}: NavigationScreenTitleProps) {
  useAccessibilityAnnouncement({ message: title, enabled: liveArea, announcementDelay: 1000 })
  const isEnlarged = useFontScale() > 1
  if (!title) return null
  return (
    <View style={[styles.box, align !== 'left' && !nopad && styles.sides, !nopad && styles.lines]}>
      <Heading
        {...rest}
        variant={variant}
        numberOfLines={isEnlarged ? undefined : 1}
        adjustsFontSizeToFit={adjustsFontSizeToFit}
        minimumFontScale={minimumFontScale}
        accessibilityRole={accessibilityRole}
        style={{ textAlign: align }}
      >
        {title}
      </Heading>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%' },
  sides: { paddingHorizontal: 46 },
  lines: { marginVertical: 10 },
})
