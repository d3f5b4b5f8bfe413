import { Portal } from '@gorhom/portal'
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { BackButton } from '@/design-system/headers/BackButton'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'
import { useFontScale } from '@/device/font-scale'
import { st } from '@/locales'
import { MapPaddingProvider } from '@/map/layers/plan-trip/MapPaddingProvider'
import { PlanTripMap } from '@/map/layers/plan-trip/PlanTripMap'
import { PortalHosts } from '@/map/layout/portalHosts'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'
import { BottomSheetTitleHandle } from '@/map/sheet/BottomSheetTitleHandle'

import { Footer } from './Footer'
import { LocationsInputHeader } from './LocationsInputHeader'
import type { TripOptionRecord } from '../rules/TripOptionRecord'

/** Of the window, which the sheet takes at least. Large texts need more room beside the footer. */
const getShares = (fontScale: number) => (fontScale < 1.4 ? [0.47, 0.7] : [0.8, 0.92])

const Handle = (props: SheetHandleProps) => (
  <BottomSheetTitleHandle {...props} title={st.components.rideOptionsCard.headerText()} />
)

type Props = { params: PlanTripParams; option?: TripOptionRecord }

/** The option that the rider looks at, on the map; and the sheet in which the others stand. */
export function OptionsMap({ params, option }: Props) {
  const windowHeight = useWindowDimensions().height
  const shares = getShares(useFontScale())
  const [position, setPosition] = useState(0)
  const { animatedHeight } = useLayoutBottomSheet(
    {
      topOfSheetContent: <BackButton />,
      HandleComponent: Handle,
      footerComponent: Footer,
      snapPoints: shares.map((share) => `${100 * share}%`),
      onChangePosition: setPosition,
    },
    [shares[0]],
  )
  return (
    <>
      <Portal hostName={PortalHosts.Map}>
        <MapPaddingProvider
          applyExtraPadding
          bottomSheetHeight={animatedHeight}
          bottomSheetPosition={position}
          minBottomSheetHeight={shares[0]! * windowHeight}
        >
          <PlanTripMap params={params} option={option} />
        </MapPaddingProvider>
      </Portal>
      <Portal hostName={PortalHosts.MapHeader}>
        <LocationsInputHeader params={params} />
      </Portal>
    </>
  )
}
