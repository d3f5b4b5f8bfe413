import type { RefObject } from 'react'
import type NativeMap from 'react-native-maps'

import { shrinkToFit } from './shrinkToFit'
import type { FitOptions, MapCamera, MapCoordinate, MapInstance, MapRegion } from './types'

/** A map begins to follow a command sooner than that, even while the app is busy. */
const startMilliseconds = 1000

/**
 * Moves the camera of a phone's map, and so knows which movements are the rider's: Apple's map tells
 * nothing of that, and Google's only of fingers that stay on it.
 */
export class PhoneCamera implements MapInstance {
  private size = { width: Infinity, height: Infinity }
  private expectedUntil = -Infinity

  constructor(private readonly map: RefObject<NativeMap | null>) {}

  animateToRegion(region: MapRegion, milliseconds?: number) {
    this.expectMovement()
    this.map.current?.animateToRegion(region, milliseconds)
  }

  fitToCoordinates(coordinates: MapCoordinate[], { edgePadding = {}, animated }: FitOptions = {}) {
    this.expectMovement()
    this.map.current?.fitToCoordinates(coordinates, {
      edgePadding: shrinkToFit(edgePadding, this.size),
      animated,
    })
  }

  animateCamera(camera: Partial<MapCamera>, options?: { duration?: number }) {
    this.expectMovement()
    this.map.current?.animateCamera(camera, options)
  }

  async getCamera() {
    if (!this.map.current) throw new Error('The map is gone')
    return (await this.map.current.getCamera()) as MapCamera
  }

  /** The map has another size, which moves it as well. */
  resize({ width, height }: { width: number; height: number }) {
    this.size = { width, height }
    this.expectMovement()
  }

  /** The map is about to move without the rider. */
  expectMovement() {
    this.expectedUntil = Date.now() + startMilliseconds
  }

  /** A finger touches the map: what begins from now on is the rider's, until the next command. */
  touch() {
    this.expectedUntil = -Infinity
  }

  /** Whether the rider made a movement that begins now. */
  isRidersMovement(isGesture = false) {
    return isGesture || Date.now() > this.expectedUntil
  }
}
