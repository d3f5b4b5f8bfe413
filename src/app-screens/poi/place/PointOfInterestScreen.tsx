import { buildPoint } from '@quillon/geometry/geoJson'

import { useReverseGeocode } from '@/app-screens/search/queries/useReverseGeocode'
import { ShimmerLoader } from '@/design-system/shimmer/ShimmerLoader'

import { toCoordinateText } from '../rules/coordinateText'
import { useShownPoint } from '../selection/useShownPoint'
import { PointOfInterestShimmer } from '../view/PointOfInterestShimmer'
import { PointOfInterestView } from '../view/PointOfInterestView'
import { PointSheet, usePointSheet } from '../view/PointSheet'
import { ToggleFavouriteListItemButton } from '../view/ToggleFavouriteListItemButton'
import { useFavoritePin } from '../view/useFavoritePin'

type Props = { latitude: number; longitude: number }

/** Any spot of the map. */
export function PointOfInterestScreen(point: Props) {
  usePointSheet()
  return (
    <PointSheet>
      <Place key={toCoordinateText(point.latitude, point.longitude)} {...point} />
    </PointSheet>
  )
}

function Place({ latitude, longitude }: Props) {
  const { data, isLoading } = useReverseGeocode({ latitude, longitude, fetchAddressName: true })
  const name = data?.addressName
  const address = data?.address || toCoordinateText(longitude, latitude)
  const location = buildPoint(longitude, latitude)
  const showPin = useFavoritePin(location)
  useShownPoint(location.coordinates)

  return (
    <ShimmerLoader
      loading={isLoading}
      loadWithChildren={false}
      shimmer={<PointOfInterestShimmer />}
    >
      <PointOfInterestView
        name={name || address}
        description={name && data?.address}
        place={{ name, address, latitude, longitude }}
      >
        <ToggleFavouriteListItemButton
          location={location}
          address={data?.address}
          addressName={name}
          onFavoriteChange={showPin}
        />
      </PointOfInterestView>
    </ShimmerLoader>
  )
}
