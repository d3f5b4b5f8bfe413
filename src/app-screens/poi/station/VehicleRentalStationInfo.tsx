import { StyleSheet, View } from 'react-native'

import type { VehicleRentalAvailability } from '@quillon/gtfs-client/records'
import type { VehicleRentalFormFactor } from '@quillon/gtfs-client/vocabulary/vehicleRental'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { CustomColors } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { countVehicles, getSpaceName, getVehicleName } from './rentalInfo'

type Props = {
  formFactor: VehicleRentalFormFactor
  availableVehicles: readonly VehicleRentalAvailability[]
  availableSpaces: readonly VehicleRentalAvailability[]
}

/** What of one kind of vehicle a station has: in words, and as a row of full and empty places. */
export function VehicleRentalStationInfo({
  formFactor,
  availableVehicles,
  availableSpaces,
}: Props) {
  const { vehicles, electricVehicles, spaces } = countVehicles(
    formFactor,
    availableVehicles,
    availableSpaces,
  )
  const squares = [
    ...Array<string>(vehicles - electricVehicles).fill(ThemeColors.accentBluePrimary),
    ...Array<string>(electricVehicles).fill(CustomColors.electricPropulsionBackground),
    ...Array<string>(spaces).fill(ThemeColors.interactiveLowContrastDisabled),
  ]
  return (
    <View>
      <Text variant="headingXSmall">
        <CountedName count={vehicles} name={getVehicleName(formFactor, vehicles)} />
        <Text style={styles.name}>, </Text>
        <CountedName count={spaces} name={getSpaceName(formFactor, spaces)} />
      </Text>
      <View aria-hidden style={styles.squares}>
        {squares.map((backgroundColor, index) => (
          <View key={index} style={[styles.square, { backgroundColor }]} />
        ))}
      </View>
      {electricVehicles > 0 && (
        <View style={styles.note}>
          <GlyphIconWrapper icon="bolt" size={16} color={CustomColors.electricPropulsion} />
          <Text variant="bodySmall" flexShrink1 style={styles.electric}>
            {st.components.vehicleRental.includesElectricPropulsion({
              count: electricVehicles,
              formFactor: LanguageHelper.getLocalizedNoun(
                getVehicleName(formFactor, electricVehicles),
              ),
            })}
          </Text>
        </View>
      )}
    </View>
  )
}

/** The number stands out, wherever the rider's language has it. */
function CountedName({ count, name }: { count: number; name: string }) {
  const [before, after] = st.common.countedName({ count, name }).split(`${count}`)
  return (
    <>
      <Text style={styles.name}>{before}</Text>
      {count}
      <Text style={styles.name}>{after}</Text>
    </>
  )
}

const styles = StyleSheet.create({
  name: { fontSize: 20, lineHeight: 26, fontFamily: 'Inter-400' },
  squares: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginVertical: 8 },
  square: { width: 25, height: 16, borderRadius: 4 },
  electric: { color: CustomColors.electricPropulsion },
  note: { flexDirection: 'row', alignItems: 'center', gap: 9 },
})
