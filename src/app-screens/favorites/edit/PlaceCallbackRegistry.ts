import type { LocatedPlace } from '@/app-screens/search/queries/locateWithAddress'
import { ModalCallbackRegistry } from '@/design-system/fields/ModalCallbackRegistry'

/** Takes the place that was found for an open editor. */
type TakePlace = (place: LocatedPlace) => void

class PlaceCallbackRegistryClass extends ModalCallbackRegistry<TakePlace> {
  constructor() {
    super('place')
  }

  execute(id: string, place: LocatedPlace) {
    this.take(id)?.(place)
  }
}

export const PlaceCallbackRegistry = new PlaceCallbackRegistryClass()
