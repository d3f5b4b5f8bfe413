import { Portal } from '@gorhom/portal'
import { useState } from 'react'
import { useWindowDimensions } from 'react-native'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { BackButton } from '@/design-system/headers/BackButton'
import { MapPaddingProvider } from '@/map/layers/plan-trip/MapPaddingProvider'
import { PlanTripMap } from '@/map/layers/plan-trip/PlanTripMap'
import type { LayoutSheetProps } from '@/map/layout/MapLayoutContext'
import { PortalHosts } from '@/map/layout/portalHosts'
import { useLayoutBottomSheet } from '@/map/layout/useLayoutBottomSheet'

import type { TripOptionRecord } from '../rules/TripOptionRecord'

type Props = Pick<LayoutSheetProps, 'HandleComponent' | 'footerComponent'> & {
  params: PlanTripParams
  option: TripOptionRecord
  /** Where the sheet rests, in percent of the window. */
  restingHeights: readonly [number, number]
}

/** The chosen trip on the map, above the sheet in which the screen stands. */
export function TripMap({ params, option, restingHeights, ...sheet }: Props) {
  const windowHeight = useWindowDimensions().height
  const [position, setPosition] = useState(0)
  const { animatedHeight } = useLayoutBottomSheet({
    ...sheet,
    topOfSheetContent: <BackButton />,
    snapPoints: restingHeights.map((percent) => `${percent}%`),
    onChangePosition: setPosition,
  })
  return (
    <Portal hostName={PortalHosts.Map}>
      <MapPaddingProvider
        bottomSheetHeight={animatedHeight}
        bottomSheetPosition={position}
        minBottomSheetHeight={(restingHeights[0] / 100) * windowHeight}
      >
        <PlanTripMap params={params} option={option} />
      </MapPaddingProvider>
    </Portal>
  )
}
