import { Portal } from '@gorhom/portal'
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { BackButton } from '@/design-system/headers/BackButton'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'
import { st } from '@/locales'
import { MapPaddingProvider } from '@/map/layers/plan-trip/MapPaddingProvider'
import { PlanTripMap } from '@/map/layers/plan-trip/PlanTripMap'
import { PortalHosts } from '@/map/layout/portalHosts'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'
import { BottomSheetTitleHandle } from '@/map/sheet/BottomSheetTitleHandle'

import { BottomSheetConfirmFooter } from './BottomSheetConfirmFooter'
import type { TripOptionRecord } from '../rules/TripOptionRecord'

const Handle = (props: SheetHandleProps) => (
  <BottomSheetTitleHandle {...props} title={st.screens.estimateConfirm.title()} />
)

type Props = { params: PlanTripParams; option: TripOptionRecord }

/** The chosen trip on the map, above the sheet that tells of it. */
export function ConfirmMap({ params, option }: Props) {
  const windowHeight = useWindowDimensions().height
  const [position, setPosition] = useState(0)
  const { animatedHeight } = useLayoutBottomSheet({
    topOfSheetContent: <BackButton />,
    HandleComponent: Handle,
    footerComponent: BottomSheetConfirmFooter,
    snapPoints: ['45%', '90%'],
    onChangePosition: setPosition,
  })
  return (
    <Portal hostName={PortalHosts.Map}>
      <MapPaddingProvider
        bottomSheetHeight={animatedHeight}
        bottomSheetPosition={position}
        minBottomSheetHeight={0.45 * windowHeight}
      >
        <PlanTripMap params={params} option={option} />
      </MapPaddingProvider>
    </Portal>
  )
}
