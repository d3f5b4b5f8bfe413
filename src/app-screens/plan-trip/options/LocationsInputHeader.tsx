import { Image, StyleSheet, View } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { Images } from '@/design-system/images/Images'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

/** Both ends of the trip, over the map; either can be searched anew. */
export function LocationsInputHeader({ params }: { params: PlanTripParams }) {
  const { top } = useSafeAreaInsetsWithDefault({ top: 8 })
  return (
    <View style={[styles.card, { marginTop: top }]}>
      <End
        label={st.screens.v2.confirmOrigin.prompt()}
        address={params.pickupAddress}
        type={SearchLocationType.Origin}
      />
      <Image source={Images.arrowRight} style={styles.arrow} />
      <End
        label={st.components.rideOptionsCard.accessibilityDropoffLocation()}
        address={params.dropoffAddress}
        type={SearchLocationType.Destination}
      />
    </View>
  )
}

type EndProps = { label: string; address: string; type: SearchLocationType }

const End = ({ label, address, type }: EndProps) => (
  <FocusPreservedHapticPressable
    {...controlRoles.spokenValue(label, address)}
    accessibilityRole="button"
    hitSlop={16}
    onPress={() => routeTo('PlanTripSearch', { params: { searchType: type } })}
    style={styles.end}
  >
    <Text variant="bodySmall" numberOfLines={1} textCenter>
      {address}
    </Text>
  </FocusPreservedHapticPressable>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
  end: { flex: 1 },
  arrow: { width: 12, height: 12, tintColor: ThemeColors.contentTertiary },
})
