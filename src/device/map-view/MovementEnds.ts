import type { RefObject } from 'react'
import { Platform } from 'react-native'
import type NativeMap from 'react-native-maps'

import { delay } from '@quillon/time/delay'

import type { MapRegion } from './types'

/** A map that shows the same for so long, without a finger on it, has come to rest. */
const restMilliseconds = 300

type Listener = (region: MapRegion) => void

/**
 * Tells the end of each of the rider's movements. Apple's map keeps it to itself after a command that
 * moved nothing: then it is read from what the map shows.
 */
export class MovementEnds {
  private isHeld = false
  private onEnd?: Listener
  /** The movement whose end hasn't been told. */
  private movement?: object

  constructor(private readonly map: RefObject<NativeMap | null>) {}

  listen(onEnd?: Listener) {
    this.onEnd = onEnd
  }

  /** Whether fingers are on the map. */
  hold(isHeld: boolean) {
    this.isHeld = isHeld
  }

  tell(region: MapRegion) {
    this.movement = undefined
    this.onEnd?.(region)
  }

  /** The rider moves the map. */
  async expect() {
    if (this.movement || Platform.OS !== 'ios') return
    const movement = (this.movement = {})
    for (let before = ''; ;) {
      await delay(restMilliseconds)
      const region = await this.readRegion()
      if (this.movement !== movement || !region) return
      const now = JSON.stringify(region)
      if (now === before && !this.isHeld) return this.tell(region)
      before = now
    }
  }

  /** Nothing when the map is gone. */
  private async readRegion(): Promise<MapRegion | undefined> {
    const shown = await this.map.current?.getMapBoundaries().catch(() => undefined)
    if (!shown) return
    const { northEast, southWest } = shown
    return {
      latitude: (northEast.latitude + southWest.latitude) / 2,
      longitude: (northEast.longitude + southWest.longitude) / 2,
      latitudeDelta: northEast.latitude - southWest.latitude,
      longitudeDelta: northEast.longitude - southWest.longitude,
    }
  }
}
