/*
 * Loads a stop by its id, looks up the address at its coordinates and shows both in the sheet
 * below the map. The stop has to come first, since the lookup needs its coordinates. Whether the
 * sheet is raised is kept here and handed down to the picture, whose press in turn raises or
 * lowers the sheet.
 */
import { useState } from 'react'

import type { Stop } from '@quillon/api-client/records/stop'

import {
  useReverseGeocode,
  type PlaceAtPoint,
} from '@/app-screens/search/queries/useReverseGeocode'
import { LoadedContent } from '@/design-system/states/LoadedContent'

import { StopPicture } from './StopPicture'
import { useStop } from '../queries/useStop'
import { toCoordinateText } from '../rules/coordinateText'
import { PointOfInterestType } from '../selection/pointSelection'
import { useShownPoint } from '../selection/useShownPoint'
import { PointOfInterestShimmer } from '../view/PointOfInterestShimmer'
import { PointOfInterestView } from '../view/PointOfInterestView'
import { PointSheet, usePointSheet } from '../view/PointSheet'
import { ToggleFavouriteListItemButton } from '../view/ToggleFavouriteListItemButton'

/** A stop of the organisation's services. */
export function PointOfInterestStopScreen({ id }: { id: string }) {
  const [isOpen, setIsOpen] = useState(false)
  // Index 0 is the lowest snap point, so the sheet counts as open from index 1 on, which is the
  // 85% one.
  const sheet = usePointSheet((toIndex) => setIsOpen(toIndex > 0))
  const stop = useStop(id)
  // Coordinates hold the longitude first. Until the stop has come both are undefined, and
  // `enabled` holds the lookup back.
  const [longitude, latitude] = stop.data?.location.coordinates ?? []
  const place = useReverseGeocode(
    { latitude, longitude, fetchAddressName: true },
    { enabled: Boolean(stop.data) },
  )

  // The stop is withheld while its address loads, so that the heading doesn't change under the
  // rider's eyes. A lookup that ends without a result still lets the stop through. The key gives
  // another stop fresh details, so a picture that failed for one isn't left out for the next.
  return (
    <PointSheet type={PointOfInterestType.Stop}>
      <LoadedContent
        isInset
        query={{ ...stop, data: place.isLoading ? undefined : stop.data }}
        placeholder={<PointOfInterestShimmer />}
      >
        {(known) => (
          <StopDetails
            key={id}
            stop={known}
            place={place.data}
            isOpen={isOpen}
            onPicturePress={isOpen ? sheet.collapse : sheet.expand}
          />
        )}
      </LoadedContent>
    </PointSheet>
  )
}

type DetailsProps = {
  stop: Stop
  place: PlaceAtPoint | undefined
  /** Whether the sheet leaves room for more of the picture. */
  isOpen: boolean
  onPicturePress: () => void
}

function StopDetails({ stop, place, isOpen, onPicturePress }: DetailsProps) {
  const [longitude, latitude] = stop.location.coordinates
  useShownPoint(stop.location.coordinates, { objectId: stop.id, type: PointOfInterestType.Stop })
  // An empty name gives way like a missing one. If there is no address name either, the heading
  // shows the address, while the trip and the favourite get no name.
  const name = stop.name || place?.addressName
  const address = place?.address || toCoordinateText(latitude, longitude)
  return (
    <PointOfInterestView
      name={name || address}
      description={stop.description}
      place={{ name, address, latitude, longitude }}
      isWheelchairBoardingSupported={stop.wheelchairBoarding}
      picture={
        stop.imageUrl && (
          <StopPicture
            imageUrl={stop.imageUrl}
            label={name || address}
            isExpanded={isOpen}
            onPress={onPicturePress}
          />
        )
      }
    >
      <ToggleFavouriteListItemButton
        location={stop.location}
        address={place?.address}
        addressName={name}
      />
    </PointOfInterestView>
  )
}
