import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native'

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

/** The plain row: a title, perhaps a subtitle, and room at both ends. */
export const ListItem = ({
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
}: ListItemProps) => (
  <View {...rest} style={[styles.row, style]}>
    {leftSlot ? (
      <View pointerEvents="box-none" style={styles.left}>
        {leftSlot}
      </View>
    ) : null}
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
)

const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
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
  texts: { flex: 1, marginRight: 'auto' },
  right: { marginLeft: 16 },
})
