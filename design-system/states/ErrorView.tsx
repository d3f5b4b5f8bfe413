import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { st } from '@/locales'

import { Text } from '../text/Text'

export type ErrorViewProps = { error?: { message: string } | null; style?: StyleProp<ViewStyle> }

/** What stands where loading failed. */
export const ErrorView = ({ error, style }: ErrorViewProps) => (
  <View style={[styles.box, style]}>
    <Text variant="bodyMedium" color="negativeHighContrast" textCenter>
      {st.errors.errorOccurred()}
    </Text>
    {error?.message ? (
      <Text variant="bodySmall" textCenter>
        {error.message}
      </Text>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', gap: 16, paddingVertical: 64 },
})
