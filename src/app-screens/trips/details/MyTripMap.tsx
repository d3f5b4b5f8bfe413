import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { dismissTo } from '@/app-core/routing/navigation'
import type { BookedTripType } from '@/app-core/routing/tripVocabulary'
import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import type { MapInstance } from '@/device/map-view/types'
import { st } from '@/locales'
import { geoJsonToCoords } from '@/map/camera/conversions'
import { MapController } from '@/map/camera/MapController'
import { JourneyLegsMap } from '@/map/layers/journey/JourneyLegsMap'
import { buildSimpleJourneyRoute } from '@/map/layers/journey/journeyRoute'
import { LayerBoundary } from '@/map/layers/LayerBoundary'
import { MapButton } from '@/map/mode-button/MapButton'
import { Map } from '@/map/view/Map'

type Props = {
  journey: TimelineJourney
  isRequestProcessing: boolean
  /** Where the trip can be followed, if it can. */
  liveTrip?: { type: BookedTripType; id: string }
}

const edgePadding = { top: 80, right: 40, bottom: 40, left: 40 }

/** Where a trip goes. It can't be moved: the page scrolls under the finger. */
export function MyTripMap({ journey, isRequestProcessing, liveTrip }: Props) {
  const [instance, setInstance] = useState<MapInstance | null>(null)
  const [isReady, setReady] = useState(false)
  const { requestedStartLocation: start, requestedEndLocation: end } = journey
  const [longitude, latitude] = start.coordinates
  const ends = JSON.stringify([start, end])

  useEffect(() => {
    if (!isReady) return
    const coordinates = (JSON.parse(ends) as (typeof start)[]).map(geoJsonToCoords)
    new MapController(instance).fitToCoordinates(coordinates, { edgePadding, animated: true })
  }, [isReady, instance, ends])

  const follow = () => {
    if (!liveTrip) return
    AnalyticsHelper.track(EventName.ScheduledTripViewOnMap, liveTrip)
    dismissTo('TripNavigator', { params: liveTrip })
  }
  return (
    <View style={styles.frame}>
      <Map
        latitude={latitude}
        longitude={longitude}
        showUserLocation={false}
        disableMovement
        onMapRef={setInstance}
        onMapLoad={() => setReady(true)}
      >
        <LayerBoundary name="trip">
          <Route journey={journey} isRequestProcessing={isRequestProcessing} />
        </LayerBoundary>
      </Map>
      {liveTrip && (
        <MapButton
          accessibilityLabel={st.screens.myTrips.openInTripExperience()}
          iconProps={{ icon: 'up-right-and-down-left-from-center', size: 16 }}
          onPress={follow}
          style={styles.button}
        />
      )}
    </View>
  )
}

// A trip that can't be drawn must fail inside the boundary.
const Route = ({ journey, isRequestProcessing }: Omit<Props, 'liveTrip'>) => (
  <JourneyLegsMap
    simpleJourneyRoute={buildSimpleJourneyRoute(journey)}
    selectedJourney={journey}
    isRequestProcessing={isRequestProcessing}
  />
)

const styles = StyleSheet.create({
  frame: { height: 200, borderRadius: 12, overflow: 'hidden' },
  button: { position: 'absolute', top: 12, right: 12 },
})
