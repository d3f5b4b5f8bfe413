/*
 * Typed calls to read, save, change and delete favourite locations.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { FavoriteLocation } from '../records/favoriteLocation'

/**
 * Built from the record's own fields, so a type change there carries over; `name` and
 * `locationNotes` may be omitted.
 */
export type NewFavoriteLocation = Pick<FavoriteLocation, 'type' | 'address' | 'location'> &
  Partial<Pick<FavoriteLocation, 'name' | 'locationNotes'>>

export class FavoriteLocationResource extends GenericResource {
  readonly get = this.buildGet<FavoriteLocation>()
  readonly list = this.buildList<FavoriteLocation>()
  readonly patch = this.buildPatch<FavoriteLocation>()
  readonly post = this.buildPost<FavoriteLocation, NewFavoriteLocation>()
  readonly del = this.buildDel()
}
