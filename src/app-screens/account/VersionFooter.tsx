import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Constants } from '@/app-core/configuration/Constants'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { describeVersion } from './describeVersion'

/** Tells which build of the app is running, and who made it. */
export function VersionFooter({ style }: { style?: StyleProp<ViewStyle> }) {
  const { COPYRIGHT_HOLDER = '' } = Constants
  const lines = [
    describeVersion(Constants),
    `© ${new Date().getFullYear()} ${COPYRIGHT_HOLDER}`.trim(),
    st.components.accountSettingsFooter.footerLove(),
  ]
  return (
    <View style={[styles.footer, style]}>
      {lines.map((line) => (
        <Text key={line} variant="bodySmall" color="accentCoolGraySecondary" textCenter>
          {line}
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ footer: { flexGrow: 1 } })
