import { useContext } from 'react'

import { MapLayoutContext } from './MapLayoutContext'

/** Tells how much of the shared map is out of sight at its top, and as much at its bottom. */
export function useHiddenHeight() {
  const layout = useContext(MapLayoutContext)
  if (!layout) throw new Error('useHiddenHeight must be used within MapLayoutProvider')
  return layout.getHiddenHeight
}
