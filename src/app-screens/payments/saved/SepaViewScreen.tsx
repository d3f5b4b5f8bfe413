import { StyleSheet, View } from 'react-native'

import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { SavedMethodScreen } from './SavedMethodScreen'

/** A bank account that is debited. Only its last digits are known. */
export const SepaViewScreen = ({ id }: { id: string }) => (
  <SavedMethodScreen id={id} title={st.screens.viewSepa.title()}>
    {({ last4Digits }) => (
      <View style={styles.panel}>
        <SvgIconWrapper icon={SvgIcon.SepaIcon} widthFixed={80} heightFixed={48} />
        <Text>{`${'*'.repeat(18)}${last4Digits ?? ''}`}</Text>
      </View>
    )}
  </SavedMethodScreen>
)

const styles = StyleSheet.create({
  panel: {
    gap: 16,
    padding: 24,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.high,
  },
})
