import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { ListItem, type ListItemProps } from './ListItem'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type ErrorableListItemProps = ListItemProps & {
  containerStyle?: StyleProp<ViewStyle>
  error?: string
}

/** A row that can say what is wrong with it. */
export function ErrorableListItem({
  containerStyle,
  style,
  error,
  ...rest
}: ErrorableListItemProps) {
  const hasError = Boolean(error?.trim())
  return (
    <View style={containerStyle}>
      <ListItem {...rest} style={[style, hasError && styles.invalid]} />
      {hasError && (
        <Text variant="smNegative" mt8>
          {error}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  invalid: { borderWidth: 2, borderColor: ThemeColors.accentRedPrimary, paddingHorizontal: 8 },
})
