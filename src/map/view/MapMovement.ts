import { makeAutoObservable, observableRef } from 'mobx'

import type { MapRegion } from '@/device/map-view/types'

/** How a map moves, for what follows it: the map itself isn't rendered for that. */
export class MapMovement {
  /** From the rider's first drag until the map comes to rest. */
  isDragging = false
  /** From the start of any movement until the map comes to rest. */
  isAnimating = false

  /** `region` is where the map came to rest last. */
  constructor(public region: MapRegion) {
    makeAutoObservable(this, { region: observableRef })
  }

  begin() {
    this.isAnimating = true
  }

  drag() {
    this.isDragging = true
  }

  settle(region: MapRegion) {
    this.region = region
    this.isDragging = false
    this.isAnimating = false
  }
}
