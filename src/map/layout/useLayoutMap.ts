import { useContext, useId, type DependencyList } from 'react'

import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'

import { MapLayoutContext } from './MapLayoutContext'
import type { LayoutMapProps } from './mapProps'

const nothing: LayoutMapProps = {}

/**
 * Says how the shared map is to be while the calling screen has focus, and gives what moves its camera.
 * The props are taken anew when the dependencies change.
 */
export function useLayoutMap(props = nothing, dependencies: DependencyList = []) {
  const id = useId()
  const layout = useContext(MapLayoutContext)
  if (!layout) throw new Error('useLayoutMap must be used within MapLayoutProvider')
  const { registerMapProps, mapControllerRef } = layout

  useFocusCallback(() => {
    if (props !== nothing) return registerMapProps(id, props)
  }, [id, registerMapProps, ...dependencies])
  return mapControllerRef
}
