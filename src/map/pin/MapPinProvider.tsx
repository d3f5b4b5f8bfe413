import {
  createContext,
  useContext,
  useMemo,
  useState,
  type ReactNode,
  type SetStateAction,
} from 'react'

import type { MapCoordinate } from '@/device/map-view/types'

/** What the rider has selected on the map; a plain place has no type. */
export type MapPin = MapCoordinate & {
  objectId?: string
  type?: 'stop' | 'station' | 'favorite'
}

type SetMapPin = (pin?: SetStateAction<MapPin | undefined>) => void
type MapPinState = { mapPin: MapPin | undefined; setMapPin: SetMapPin }

const MapPinContext = createContext<MapPinState | null>(null)
const SetMapPinContext = createContext<SetMapPin | null>(null)

/** One selection for all screens of the map. */
export function MapPinProvider({ children }: { children: ReactNode }) {
  const [mapPin, setMapPin] = useState<MapPin>()
  const state = useMemo(() => ({ mapPin, setMapPin }), [mapPin])
  return (
    <SetMapPinContext.Provider value={setMapPin}>
      <MapPinContext.Provider value={state}>{children}</MapPinContext.Provider>
    </SetMapPinContext.Provider>
  )
}

export function useMapPinContext(): MapPinState {
  const state = useContext(MapPinContext)
  if (!state) throw new Error('useMapPinContext must be used within a MapPinProvider')
  return state
}

/** For components that only set the pin. They don't render when it changes. */
export function useSetMapPin(): SetMapPin {
  const setMapPin = useContext(SetMapPinContext)
  if (!setMapPin) throw new Error('useSetMapPin must be used within a MapPinProvider')
  return setMapPin
}
