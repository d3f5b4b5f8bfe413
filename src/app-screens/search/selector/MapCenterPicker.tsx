import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import type { MapCoordinate, MapInstance, MapRegion } from '@/device/map-view/types'
import { st } from '@/locales'
import { MapStopMarkers } from '@/map/layers/stops/MapStopMarkers'
import { useFirstView } from '@/map/layout/useFirstView'
import { MapServiceAreas } from '@/map/service-areas/MapServiceAreas'
import { Map } from '@/map/view/Map'

type Settled = { region: MapRegion; zoomLevel: number }

type Props = {
  /** Where the map opens; without it, over the service area. */
  start?: MapCoordinate
  /** Null while the map moves. */
  onPoint: (point: MapCoordinate | null) => void
  isLoading: boolean
  onConfirm: () => void
}

/** A map of its own under a fixed pin, for screens away from the shared map. */
export function MapCenterPicker({ start, onPoint, isLoading, onConfirm }: Props) {
  const [settled, setSettled] = useState<Settled>()
  const map = useRef<MapInstance>(null)
  const takeMap = useCallback((instance: MapInstance) => void (map.current = instance), [])
  const firstView = useFirstView(!start)
  const { bottom } = useSafeAreaInsetsWithDefault()
  return (
    <View style={styles.area}>
      <Map
        {...start}
        showMapCenterPin
        onMapRef={takeMap}
        onMapLoad={() => map.current && firstView.open(map.current)}
        onPanDrag={() => {
          firstView.keepView()
          onPoint(null)
        }}
        onRegionChangeComplete={(region, zoomLevel) => {
          setSettled({ region, zoomLevel })
          onPoint({ latitude: region.latitude, longitude: region.longitude })
        }}
      >
        <MapServiceAreas />
        {settled && <MapStopMarkers mapRegion={settled.region} zoomLevel={settled.zoomLevel} />}
      </Map>
      <Button
        text={st.common.buttonConfirm()}
        isLoading={isLoading}
        onPress={onConfirm}
        style={[styles.confirm, { bottom }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  confirm: { position: 'absolute', right: 16, left: 16 },
})
