import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { GlyphIconWrapper, type GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Props = {
  icon?: GlyphIcon
  label: string
  /** Of the button. */
  accessibilityLabel?: string
  accessibilityHint?: string
  onChangePress?: () => void
  /** In place of the icon. */
  children?: ReactNode
}

export const BaseTripAttribute = ({
  icon,
  label,
  accessibilityLabel,
  accessibilityHint,
  onChangePress,
  children,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.icon}>
      {children}
      {icon ? <GlyphIconWrapper icon={icon} size={20} /> : null}
    </View>
    <View style={styles.content}>
      <Text variant="bodyMedium" style={styles.label}>
        {label}
      </Text>
      {onChangePress && (
        <Button
          size="small"
          variant="tertiary"
          text={st.common.buttonChange()}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          onPress={onChangePress}
        />
      )}
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 60 },
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  // Beside a large text the button has no room.
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  label: { flexGrow: 1, flexShrink: 1, flexBasis: '60%' },
})
