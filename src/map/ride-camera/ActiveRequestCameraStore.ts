import { makeAutoObservable } from 'mobx'

import { Logger } from '@/app-core/logging/Logger'

import { MapStore, type MapReference } from '../camera/MapStore'

export const CameraMode = { Follow: 'follow', FollowRoute: 'followRoute', Idle: 'idle' } as const
export type CameraMode = (typeof CameraMode)[keyof typeof CameraMode]

/** How the shared map's camera treats the active ride. */
export class ActiveRequestCameraStoreClass {
  cameraMode: CameraMode = CameraMode.Idle

  constructor() {
    makeAutoObservable(this)
  }

  /** Going idle ends a movement that is under way: the rider wants to look elsewhere. */
  setCameraMode(mode: CameraMode, mapRef: MapReference) {
    if (mode === CameraMode.Idle && this.cameraMode !== CameraMode.Idle) {
      MapStore.cancelActiveAnimation(mapRef).catch((error) =>
        Logger.warn('Failed to cancel the camera animation', { error }),
      )
    }
    this.cameraMode = mode
  }
}

export const ActiveRequestCameraStore = new ActiveRequestCameraStoreClass()
