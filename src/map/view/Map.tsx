import * as SplashScreen from 'expo-splash-screen'
import { Observer } from 'mobx-react-lite'
import { useCallback, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Constants, IS_TESTING_ENVIRONMENT } from '@/app-core/configuration/Constants'
import { MapView } from '@/device/map-view'
import type { EdgePadding, MapInstance } from '@/device/map-view/types'

import { CenterPin } from './CenterPin'
import { MapMovement } from './MapMovement'
import { NearbyTransitIndicator } from './NearbyTransitIndicator'
import { DEFAULT_DELTAS, DEFAULT_MAP_REGION } from '../camera/mapConstants'
import { getZoomLevel } from '../camera/regions'
import type { MapHandlers, MapSettings } from '../layout/mapProps'
import { ActiveRequestCameraStore, CameraMode } from '../ride-camera/ActiveRequestCameraStore'
import { UserLocation } from '../user-location/UserLocation'

export type MapProps = Omit<MapSettings, 'latitudeDelta'> &
  MapHandlers & {
    /** Gets what moves the camera once there is a map. */
    onMapRef?: (instance: MapInstance) => void
    /** Markers, lines and areas: drawn once the map is ready. */
    children?: ReactNode
  }

const noPadding: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 }
/** The map's first tiles take a moment more. */
const splashMilliseconds = 1000

/** Screen readers pass over a map: everything on it can be reached without it. */
const unseen = IS_TESTING_ENVIRONMENT
  ? {}
  : ({
      importantForAccessibility: 'no-hide-descendants',
      'aria-hidden': true,
    } as const)

/** Every map of the app. It opens at a place and is moved by a `MapController` from then on. */
export function Map({
  latitude = DEFAULT_MAP_REGION.latitude,
  longitude = DEFAULT_MAP_REGION.longitude,
  showMapCenterPin = false,
  mapCenterPinProps,
  isNearbyTransitIndicatorShown = false,
  showUserLocation = true,
  followUserLocation = false,
  disableMovement = false,
  mapPadding,
  nativeMapType,
  onMapRef,
  onMapLoad,
  onRegionChange,
  onRegionChangeComplete,
  onPanDrag,
  onPress,
  onLongPress,
  children,
}: MapProps) {
  const [instance, setInstance] = useState<MapInstance | null>(null)
  const [isReady, setIsReady] = useState(false)
  const [initialRegion] = useState({ latitude, longitude, ...DEFAULT_DELTAS })
  const [movement] = useState(() => new MapMovement(initialRegion))

  const takeInstance = useCallback(
    (next: MapInstance | null) => {
      if (next) onMapRef?.(next)
      setInstance(next)
    },
    [onMapRef],
  )

  const releaseRideCamera = () => {
    if (ActiveRequestCameraStore.cameraMode !== CameraMode.Idle) {
      ActiveRequestCameraStore.setCameraMode(CameraMode.Idle, { current: instance })
    }
    return false
  }

  return (
    <View {...unseen} style={styles.map} onStartShouldSetResponderCapture={releaseRideCamera}>
      <MapView
        ref={takeInstance}
        styleAddress={Constants.MAP_STYLE_URL}
        initialRegion={initialRegion}
        mapType={nativeMapType}
        mapPadding={mapPadding && { ...noPadding, ...mapPadding }}
        isMovable={!disableMovement}
        onMapReady={() => {
          setIsReady(true)
          onMapLoad?.()
          setTimeout(() => void SplashScreen.hideAsync(), splashMilliseconds)
        }}
        onRegionChangeStart={() => movement.begin()}
        onRegionChange={
          isReady && onRegionChange
            ? (moving) => onRegionChange(moving, getZoomLevel(moving.latitudeDelta))
            : undefined
        }
        onRegionChangeComplete={(settled) => {
          onRegionChangeComplete?.(settled, getZoomLevel(settled.latitudeDelta))
          movement.settle(settled)
        }}
        onPanDrag={() => {
          if (!isReady) return
          onPanDrag?.()
          movement.drag()
        }}
        onPress={(coordinate, poi) => onPress?.(poi ? { ...coordinate, poi } : coordinate)}
        onLongPress={onLongPress}
      >
        {isReady && children}
        {showUserLocation && (
          <Observer>
            {() => (
              <UserLocation
                map={instance}
                followUserLocation={followUserLocation && !movement.isDragging}
              />
            )}
          </Observer>
        )}
      </MapView>
      {isNearbyTransitIndicatorShown && (
        <Observer>
          {() => (
            <NearbyTransitIndicator
              region={movement.region}
              zoomLevel={getZoomLevel(movement.region.latitudeDelta)}
              isDragging={movement.isDragging}
              isAnimating={movement.isAnimating}
            />
          )}
        </Observer>
      )}
      {showMapCenterPin && <CenterPin {...mapCenterPinProps} />}
    </View>
  )
}

const styles = StyleSheet.create({ map: { flex: 1 } })
