import { Portal } from '@gorhom/portal'
import { useState, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View, type LayoutChangeEvent } from 'react-native'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { BackButton } from '@/design-system/headers/BackButton'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { SheetScrollView } from '@/device/bottom-sheet'
import type {
  SheetFooterProps,
  SheetHandleProps,
  SheetScrollViewProps,
} from '@/device/bottom-sheet/types'
import { useFontScale } from '@/device/font-scale'
import { MapPaddingProvider } from '@/map/layers/plan-trip/MapPaddingProvider'
import { PlanTripMap } from '@/map/layers/plan-trip/PlanTripMap'
import { PortalHosts } from '@/map/layout/portalHosts'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'
import { BottomSheetTitleHandle, SheetTitle } from '@/map/sheet/BottomSheetTitleHandle'

import { fitSheet } from './fitSheet'
import { SeenWholeContext } from './SeenWhole'
import type { TripOptionRecord } from '../rules/TripOptionRecord'

/** Rides on the sheet's edge. */
const backButtonHeight = 60
/** A field with its label. */
const usualLeast = 112

type Props = Pick<SheetScrollViewProps, 'ref' | 'scrollEnabled' | 'keyboardShouldPersistTaps'> & {
  params: PlanTripParams
  option?: TripOptionRecord
  title: string
  /** Of the window, where the sheet rests unless its content needs more. */
  restingShares: readonly [number, number]
  Footer: ComponentType<SheetFooterProps>
  /** Of the window, taken by the phone's keyboard; only for a step that is typed into. */
  keyboard?: number
  /** Over the map. */
  header?: ReactNode
  children: ReactNode
}

const readHeight = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height

/** A step of the planning: the trip on the map, and a sheet with a heading and what leads on. */
export function StepSheet({
  params,
  option,
  title,
  restingShares: shares,
  Footer,
  keyboard,
  header,
  children,
  ...scrolling
}: Props) {
  const windowHeight = useWindowDimensions().height
  const { top } = useSafeAreaInsetsWithDefault()
  const [headerHeight, setHeaderHeight] = useState(0)
  const [head, setHead] = useState(0)
  const [footer, setFooter] = useState(0)
  const [least, setLeast] = useState(usualLeast * useFontScale())
  const keptFree = Math.max(top, headerHeight) + backButtonHeight
  const { isTight, heights } = fitSheet({
    windowHeight,
    shares,
    keptFree,
    head,
    footer,
    least,
    keyboard,
  })

  // The map's sheet draws them outside the screen, and anew for each new component.
  const [fixed] = useState(() => ({
    Head: (props: SheetHandleProps) => (
      <BottomSheetTitleHandle
        {...props}
        title={title}
        onLayout={(event) => setHead(readHeight(event))}
      />
    ),
    Foot: (props: SheetFooterProps) => (
      <Footer {...props} onLayout={(event) => setFooter(readHeight(event))} />
    ),
  }))
  const [position, setPosition] = useState(0)
  const { animatedHeight } = useLayoutBottomSheet(
    {
      topOfSheetContent: <BackButton />,
      snapPoints: heights,
      onChangePosition: setPosition,
      ...(!isTight && { HandleComponent: fixed.Head, footerComponent: fixed.Foot }),
    },
    [isTight, heights.join()],
  )
  return (
    <>
      <Portal hostName={PortalHosts.Map}>
        <MapPaddingProvider
          applyExtraPadding={Boolean(header)}
          headerHeight={headerHeight}
          bottomSheetHeight={animatedHeight}
          bottomSheetPosition={position}
          minBottomSheetHeight={heights[0]}
        >
          <PlanTripMap params={params} option={option} />
        </MapPaddingProvider>
      </Portal>
      {header && (
        <Portal hostName={PortalHosts.MapHeader}>
          <View pointerEvents="box-none" onLayout={(event) => setHeaderHeight(readHeight(event))}>
            {header}
          </View>
        </Portal>
      )}
      <SheetScrollView {...scrolling} contentContainerStyle={styles.content}>
        {isTight && <SheetTitle>{title}</SheetTitle>}
        <SeenWholeContext.Provider value={setLeast}>{children}</SeenWholeContext.Provider>
        {isTight && <Footer />}
      </SheetScrollView>
    </>
  )
}

// The footer keeps clear of the phone's own bar.
const styles = StyleSheet.create({ content: { paddingBottom: 0 } })
