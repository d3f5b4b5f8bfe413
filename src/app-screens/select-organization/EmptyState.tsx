import { StyleSheet, View } from 'react-native'

import { DeveloperMenuTouchable } from '@/app-screens/dev'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

export const EmptyState = () => (
  <View role="status" style={styles.box}>
    <DeveloperMenuTouchable>
      <GlyphIconWrapper icon="magnifying-glass" size={32} />
    </DeveloperMenuTouchable>
    <Text variant="headingXXSmall" textCenter>
      {st.screens.login.search.emptyTitle()}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, paddingVertical: 48 },
})
