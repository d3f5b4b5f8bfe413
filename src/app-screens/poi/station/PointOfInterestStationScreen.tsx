import { StyleSheet, useWindowDimensions, View } from 'react-native'

import type { GtfsVehicleRentalStation } from '@quillon/gtfs-client/records'

import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { Button } from '@/design-system/buttons/Button'
import { BackButton } from '@/design-system/headers/BackButton'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Heading } from '@/design-system/text/Heading'
import { st } from '@/locales'
import { useVehicleRentalStation } from '@/map/layers/rental-stations/useVehicleRentalStation'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'

import { getFormFactors, getVehicleName } from './rentalInfo'
import { StationShimmer } from './StationShimmer'
import { VehicleRentalStationInfo } from './VehicleRentalStationInfo'
import { PointOfInterestType } from '../selection/pointSelection'
import { useShownPoint } from '../selection/useShownPoint'
import { PointSheet } from '../view/PointSheet'

/** A station of shared bicycles, scooters or cars. */
export function PointOfInterestStationScreen({ id }: { id: string }) {
  const { height } = useWindowDimensions()
  useLayoutBottomSheet({
    topOfSheetContent: <BackButton />,
    enableDynamicSizing: true,
    // The way back stays in sight.
    maxDynamicContentSize: height * 0.8,
  })
  return (
    <PointSheet type={PointOfInterestType.Station}>
      <LoadedContent
        isInset
        query={useVehicleRentalStation({ id })}
        placeholder={<StationShimmer />}
      >
        {(station) => <StationDetails {...station} />}
      </LoadedContent>
    </PointSheet>
  )
}

function StationDetails({
  id,
  latitude,
  longitude,
  name,
  rentalNetwork,
  availableVehicles,
  availableSpaces,
}: GtfsVehicleRentalStation) {
  useShownPoint([longitude, latitude], { objectId: id, type: PointOfInterestType.Station })
  const vehicles = availableVehicles?.byType ?? []
  const spaces = availableSpaces?.byType ?? []
  const formFactors = getFormFactors(vehicles, spaces)
  const address = rentalNetwork?.url
  return (
    <View style={styles.parts}>
      <Heading variant="headingSmall">{name}</Heading>
      {formFactors.map((formFactor) => (
        <VehicleRentalStationInfo
          key={formFactor}
          formFactor={formFactor}
          availableVehicles={vehicles}
          availableSpaces={spaces}
        />
      ))}
      {address && (
        <Button
          text={st.screens.vehicleRentalStation.unlockVehicle({
            formFactor: formFactors.map((each) => getVehicleName(each)).join(', '),
          })}
          onPress={() => void WebViewHelper.handleLink({ uri: address })}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ parts: { gap: 24 } })
