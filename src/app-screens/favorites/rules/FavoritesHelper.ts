import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { FavoriteLocationType } from '@quillon/api-client/vocabulary/favoriteLocation'
import type { EnumValue } from '@quillon/schema/defineEnum'

import { st } from '@/locales'

export const IListItemIcon = {
  Heart: 'heart',
  Star: 'star',
  Home: 'home',
  BriefCase: 'briefcase',
  PrayingHands: 'praying-hands',
  Subway: 'subway',
  School: 'graduation-cap',
  Child: 'child',
  Utensils: 'utensils',
  Dumbbell: 'dumbbell',
  Plus: 'plus',
} as const
export type IListItemIcon = EnumValue<typeof IListItemIcon>

export const favoriteTypeToIconMap: Readonly<Record<FavoriteLocationType, IListItemIcon>> = {
  home: IListItemIcon.Home,
  work: IListItemIcon.BriefCase,
  other: IListItemIcon.Star,
  heart: IListItemIcon.Heart,
  community: IListItemIcon.PrayingHands,
  subway: IListItemIcon.Subway,
  school: IListItemIcon.School,
  child: IListItemIcon.Child,
  restaurant: IListItemIcon.Utensils,
  gym: IListItemIcon.Dumbbell,
}

/** Kinds that the app offers to add for as long as the rider has none. */
const primaryTypes = [FavoriteLocationType.Home, FavoriteLocationType.Work] as const
type PrimaryType = (typeof primaryTypes)[number]

/** How the kinds of favourites look, and which of them the rider is offered to add. */
export const FavoritesHelper = {
  /** Also for kinds that a newer platform knows. */
  mapFavoriteTypeToIcon: (type?: FavoriteLocationType | null): IListItemIcon =>
    (type && favoriteTypeToIconMap[type]) ?? IListItemIcon.Star,

  getActionDetails(type: FavoriteLocationType) {
    switch (type) {
      case FavoriteLocationType.Home:
        return { title: st.screens.favorites.homePlaceHolder(), icon: IListItemIcon.Home }
      case FavoriteLocationType.Work:
        return { title: st.screens.favorites.workPlaceHolder(), icon: IListItemIcon.BriefCase }
      case FavoriteLocationType.Other:
        return { title: st.screens.favorites.addFavorite(), icon: IListItemIcon.Plus }
      default:
        return null
    }
  },

  getMissingPrimaryFavoriteTypes: (
    favorites: readonly Pick<FavoriteLocation, 'type'>[],
  ): PrimaryType[] => primaryTypes.filter((type) => !favorites.some((each) => each.type === type)),
}
