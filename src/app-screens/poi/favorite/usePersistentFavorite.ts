import { useState } from 'react'

import { useFavorites } from '@/app-screens/favorites/queries/FavoritesProvider'

/** A favourite as it is, or as it last was: a rider who has just removed it can still add it again. */
export function usePersistentFavorite(id: string) {
  const present = useFavorites().findById(id)
  const [last, setLast] = useState(present)
  if (present && present !== last) setLast(present)
  return present ?? last
}
