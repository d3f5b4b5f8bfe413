import { StyleSheet, View, type ViewProps } from 'react-native'

import { GradientView } from '@/design-system/layout/GradientView'
import { Text } from '@/design-system/text/Text'
import { CustomGradients, Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

/** Drawn as on the vehicle, so that the rider finds it among others. */
export const LicensePlate = ({
  plateNumber,
  style,
  ...rest
}: ViewProps & { plateNumber: string }) => (
  <GradientView {...rest} colors={CustomGradients.licensePlate} style={[styles.plate, style]}>
    <View style={styles.frame}>
      <Text style={styles.number}>{plateNumber}</Text>
    </View>
  </GradientView>
)

const styles = StyleSheet.create({
  plate: { alignSelf: 'flex-start', padding: 2, borderRadius: 6, ...Shadows.default },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: ThemeColors.borderSecondary,
    borderRadius: 4,
  },
  number: {
    fontFamily: 'DINCondensed-Bold',
    fontSize: 20,
    lineHeight: 22,
    includeFontPadding: false,
    // The plate is white in every edition.
    color: '#000000',
  },
})
