/*
 * Keeps the camera mode of the active ride and moves the map for it. The movement methods work on
 * the map reference they are given and change no state here. `centerOnCurrentLocation` picks a
 * position and hands it to `animateCameraToLocation`, while `fitCameraToPolyline` frames a whole
 * line. None of the three looks at the mode, so it is up to the caller when they run.
 */
import { makeAutoObservable } from 'mobx'
import { Dimensions } from 'react-native'

import type { RequestVehicleLocation } from '@quillon/api-client/client/requests'
import { RequestStatus } from '@quillon/domain-logic/request'
import type { EnumValue } from '@quillon/schema/defineEnum'

import { LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import type { MapCoordinate, MapInstance } from '@/device/map-view/types'

import { getActivePolylineSegment } from './getActivePolylineSegment'
import { geoJsonToCoords } from '../camera/conversions'
import { DEFAULT_FLY_TO_ZOOM_LEVEL } from '../camera/mapConstants'
import type { MapController } from '../camera/MapController'
import { MapStore, type MapReference } from '../camera/MapStore'

export const CameraMode = { Follow: 'follow', FollowRoute: 'followRoute', Idle: 'idle' } as const
export type CameraMode = EnumValue<typeof CameraMode>

type Reference<Held> = { readonly current: Held | null | undefined }

const centeringMilliseconds = 250

/** How the shared map's camera treats the active ride. */
export class ActiveRequestCameraStoreClass {
  cameraMode: CameraMode = CameraMode.Idle

  constructor() {
    // The members set to false stay plain, while `cameraMode` becomes observable and
    // `setCameraMode` an action.
    makeAutoObservable(this, {
      getActivePolylineSegment: false,
      fitCameraToPolyline: false,
      animateCameraToLocation: false,
      centerOnCurrentLocation: false,
    })
  }

  /** Going idle ends a movement that is under way: the rider wants to look elsewhere. */
  setCameraMode(mode: CameraMode, mapRef: MapReference) {
    // Setting idle again cancels nothing. The cancelling isn't awaited, so the mode changes at
    // once, and a failure is only logged.
    if (mode === CameraMode.Idle && this.cameraMode !== CameraMode.Idle) {
      MapStore.cancelActiveAnimation(mapRef).catch((error) =>
        Logger.warn('Failed to cancel the camera animation', { error }),
      )
    }
    this.cameraMode = mode
  }

  getActivePolylineSegment = getActivePolylineSegment

  /** Keeps the line clear of the header and of the sheet, which is low during a ride. */
  fitCameraToPolyline(
    { current: map }: Reference<Pick<MapController | MapInstance, 'fitToCoordinates'>>,
    coordinates: readonly MapCoordinate[] | null | undefined,
  ) {
    // Without a map or a single point there is nothing to frame, so the camera stays.
    if (!map || !coordinates?.length) return
    // A window 800 high gives 800 / 4 + 100 = 300.
    const bottom = Dimensions.get('window').height / 4 + 100
    const edgePadding = { top: 120, right: 24, bottom, left: 24 }
    map.fitToCoordinates([...coordinates], { edgePadding, animated: true })
  }

  async animateCameraToLocation(
    { current: map }: Reference<MapInstance>,
    latitude: number,
    longitude: number,
  ) {
    if (!map) return
    // The current camera supplies the fields that aren't replaced below, so only the centre and
    // the zoom change.
    const camera = await map.getCamera()
    const center = { latitude, longitude }
    map.animateCamera(
      { ...camera, center, zoom: DEFAULT_FLY_TO_ZOOM_LEVEL },
      { duration: centeringMilliseconds },
    )
  }

  /** Shows the vehicle to a rider who sits in it, and the rider's own position before that. */
  async centerOnCurrentLocation(
    mapRef: Reference<MapInstance>,
    status: RequestStatus,
    vehicleLocation?: RequestVehicleLocation | null,
  ) {
    // The vehicle counts only while the ride is in progress and its location is known. Otherwise
    // the rider's position is asked for, and without one the camera stays where it is.
    const position =
      status === RequestStatus.InProgress && vehicleLocation?.location
        ? geoJsonToCoords(vehicleLocation.location)
        : (await LocationStore.getCurrentLocationWithPermission())?.coords
    if (position) {
      await this.animateCameraToLocation(mapRef, position.latitude, position.longitude)
    }
  }
}

export const ActiveRequestCameraStore = new ActiveRequestCameraStoreClass()
