import { PortalHost } from '@gorhom/portal'
import { memo, useCallback, useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { LocationStore } from '@/app-core/location/LocationStore'
import { Logger } from '@/app-core/logging/Logger'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { FollowingView, useLiveNumber } from '@/device/live-number'
import type { MapInstance } from '@/device/map-view/types'

import {
  MapLayoutContext,
  type LayoutSheetProps,
  type MapLayout,
  type SettledRegion,
} from './MapLayoutContext'
import { PortalHosts } from './portalHosts'
import { DESKTOP_SIDEBAR_WIDTH, useDimensions } from './useDimensions'
import { useFirstView } from './useFirstView'
import { useMapPropsRegistry } from './useMapPropsRegistry'
import { DEFAULT_MAP_REGION } from '../camera/mapConstants'
import { MapController } from '../camera/MapController'
import { MapStore } from '../camera/MapStore'
import { AccessibleBottomSheet } from '../sheet/AccessibleBottomSheet'
import { Map } from '../view/Map'

const firstSheetProps: LayoutSheetProps = {
  keyboardBlurBehavior: 'restore',
  keyboardBehavior: 'extend',
  snapPoints: ['45%'],
  index: 0,
}

type Props = Pick<MapLayout, 'mapRegionRef'> & {
  onSettle: (settled: SettledRegion) => void
  children: ReactNode
}

/** Renders when a screen says something new, not when the map or the sheet moves. */
export const SharedMap = memo(function SharedMap({ mapRegionRef, onSettle, children }: Props) {
  const { register, unregister, mergedProps } = useMapPropsRegistry()
  const [sheetProps, setBottomSheetProps] = useState(firstSheetProps)
  const { dimensions, isDesktop } = useDimensions()
  const sheetTop = useLiveNumber(dimensions.height)

  const map = useRef<MapInstance>(null)
  const mapControllerRef = useRef<MapController>(null)
  // The sheet covers the map's lower end, and lifts its upper end out of the window.
  const getHiddenHeight = useCallback(
    () => (dimensions.height - sheetTop.get()) / 2,
    [dimensions.height, sheetTop],
  )
  const firstView = useFirstView(
    mergedProps.latitude === DEFAULT_MAP_REGION.latitude,
    getHiddenHeight,
  )
  const takeMap = useCallback(
    (instance: MapInstance) => {
      map.current = instance
      mapControllerRef.current = new MapController(instance, firstView.end)
    },
    [firstView.end],
  )

  useEffect(() => {
    if (LocationStore.isLocationServicesEnabled !== null && LocationStore.isPermissionInitialized())
      return
    LocationStore.verifyPermissionsAndLocationServices().catch((error) =>
      Logger.info('Error while verifying permissions and location services', { error }),
    )
  }, [])

  const layout = useMemo(
    () => ({
      registerMapProps: register,
      unregisterMapProps: unregister,
      setBottomSheetProps,
      mapControllerRef,
      mapRegionRef,
      getHiddenHeight,
    }),
    [register, unregister, mapRegionRef, getHiddenHeight],
  )
  // What is said of the map leaves the sheet as it is.
  const sheet = useMemo(() => {
    const { key, ...props } = sheetProps
    return (
      <AccessibleBottomSheet
        key={key}
        {...props}
        style={[props.style, isDesktop && styles.aside]}
        backgroundStyle={[styles.background, props.backgroundStyle]}
        animatedHeight={sheetTop}
      >
        {children}
      </AccessibleBottomSheet>
    )
  }, [sheetProps, isDesktop, sheetTop, children])

  const { isMapBottomSheetRepositioningEnabled, ...mapProps } = mergedProps
  const follow = useLift(Boolean(isMapBottomSheetRepositioningEnabled) && !isDesktop)

  return (
    <MapLayoutContext.Provider value={layout}>
      <FollowingView number={sheetTop} follow={follow} style={StyleSheet.absoluteFill}>
        <Map
          {...mapProps}
          onMapRef={takeMap}
          onMapLoad={() => {
            if (map.current) firstView.open(map.current)
            mapProps.onMapLoad?.()
          }}
          onPanDrag={() => {
            firstView.keepView()
            mapProps.onPanDrag?.()
          }}
          onRegionChangeComplete={(region, zoomLevel) => {
            onSettle({ region, zoomLevel })
            MapStore.setMapRegion(region)
            mapProps.onRegionChangeComplete?.(region, zoomLevel)
          }}
        >
          <PortalHost name={PortalHosts.Map} />
        </Map>
      </FollowingView>
      <View pointerEvents="box-none" style={styles.header}>
        <PortalHost name={PortalHosts.MapHeader} />
      </View>
      {sheet}
    </MapLayoutContext.Provider>
  )
})

/** Keeps the map's middle in the middle of what the sheet leaves free. */
function useLift(isLifted: boolean) {
  const windowHeight = useDimensions().dimensions.height
  return useCallback(
    (top: number) => {
      'worklet'
      return isLifted && top > 0 ? (top - windowHeight) / 2 : 0
    },
    [isLifted, windowHeight],
  )
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, right: 0, left: 0 },
  aside: { maxWidth: DESKTOP_SIDEBAR_WIDTH },
  background: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.default,
  },
})
