import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native'

import { useFontScale } from '@/device/font-scale'

import { Text } from '../text/Text'

export type ListItemProps = Omit<ViewProps, 'children'> & {
  title: ReactNode
  subtitle?: ReactNode
  leftSlot?: ReactNode
  rightSlot?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  subtitleStyle?: StyleProp<TextStyle>
  titleMaxLines?: number
  subtitleMaxLines?: number
}

/** What the longest words need at their usual size, in points. */
const leastTextWidth = 120

/**
 * The plain row: a title, perhaps a subtitle, and room at both ends. On a narrow phone, what stands on
 * the left moves above enlarged texts, which would break within their words beside it.
 */
export function ListItem({
  title,
  subtitle,
  leftSlot,
  rightSlot,
  titleStyle,
  subtitleStyle,
  titleMaxLines,
  subtitleMaxLines,
  style,
  ...rest
}: ListItemProps) {
  const flexBasis = leastTextWidth * useFontScale()
  return (
    <View {...rest} style={[styles.row, style]}>
      {leftSlot ? (
        <View pointerEvents="box-none" style={styles.left}>
          {leftSlot}
        </View>
      ) : null}
      <View style={[styles.main, { flexBasis }]}>
        <View style={styles.texts}>
          <Text variant="bodyMedium" numberOfLines={titleMaxLines} style={titleStyle}>
            {title}
          </Text>
          {subtitle ? (
            <Text
              variant="bodySmall"
              color="contentSecondary"
              numberOfLines={subtitleMaxLines}
              style={subtitleStyle}
            >
              {subtitle}
            </Text>
          ) : null}
        </View>
        {rightSlot ? (
          <View pointerEvents="box-none" style={styles.right}>
            {rightSlot}
          </View>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  left: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 16,
  },
  main: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginRight: 'auto' },
  right: { marginLeft: 16 },
})
