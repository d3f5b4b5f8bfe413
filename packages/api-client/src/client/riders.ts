/*
 * Combines the listed record methods and riderRoutes with calls for address suggestions, phone
 * pins and bulk deletion.
 */
import type { Point } from '@quillon/geometry/geoJson'

import { bodyOf } from './bodyOf'
import { defineResource } from './defineResource'
import { riderRoutes } from './operatorRoutes'

/** Where the rider has been lately. */
export type AddressSuggestion = { address: string; location: Point }

export class RiderResource extends defineResource(
  ['get', 'list', 'patch', 'del', 'post'],
  riderRoutes,
) {
  async getAddressSuggestions(riderId: string): Promise<{ data: AddressSuggestion[] }> {
    return bodyOf(this.agent.get(this.path(riderId, 'addressSuggestions')))
  }

  async postPhonePin(id: string, phonePin: string): Promise<unknown> {
    // The pin is wrapped in an object, since the body needs a named field.
    return bodyOf(this.agent.post(this.path(id, 'phonePin'), { phonePin }))
  }

  async bulkDeleteRiders(ids: string[]): Promise<unknown> {
    // A POST to a fixed word, unlike bulkDelete for requests, which sends a DELETE.
    return bodyOf(this.agent.post(this.path('bulkDelete'), { ids }))
  }
}
