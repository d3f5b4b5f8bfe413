import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

import { OfflineError } from '@/app-core/errors/actionErrors'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { SheetScrollView } from '@/device/bottom-sheet'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'
import { st } from '@/locales'
import { BottomSheetTitleHandle } from '@/map/sheet/BottomSheetTitleHandle'

import { BottomSheetConfirmFooter } from './BottomSheetConfirmFooter'
import { ConfirmFooterStateStore } from './ConfirmFooterStateStore'
import { TripTimelineView } from './TripTimelineView'
import { useBookTrip } from './useBookTrip'
import { useRenewal } from './useRenewal'
import { EstimateServiceInfo } from '../option-card/EstimateServiceInfo'
import { NoRidesAvailableView } from '../option-card/NoRidesAvailableView'
import { UnknownTrips } from '../option-card/UnknownTrips'
import { useRefetchTripOption } from '../queries/useRefetchTripOption'
import type { TripOptionRecord } from '../rules/TripOptionRecord'
import { withTripOptionGuard } from '../start/planTripGuards'
import { PlanTripStore } from '../stores/PlanTripStore'
import { TripMap } from '../trip-map/TripMap'

const Handle = (props: SheetHandleProps) => (
  <BottomSheetTitleHandle {...props} title={st.screens.estimateConfirm.title()} />
)

type Props = { params: PlanTripParams; tripOption: TripOptionRecord }

/** The last look at a trip before it is booked, kept as fresh as its service can tell. */
export const PlanTripConfirmScreen = withTripOptionGuard<object>(
  observer(function PlanTripConfirmScreen({ params, tripOption }: Props) {
    const rider = PlanTripStore.getRider()
    const latest = useRefetchTripOption(rider, params, tripOption)
    const offer = useRenewal(latest)
    const { data: option, renew } = offer
    const { estimate, journeyOption } = option ?? {}
    const { isBooking, book } = useBookTrip(offer.renewIfRefused)
    const isLoading = latest.isLoading || offer.isRenewing || isBooking

    const press = useStableHandler(() => {
      if (option && !latest.isOver()) book({ params, option })
      else renew()
    })
    useEffect(() => {
      const isScheduled = Boolean(params.pickupTs ?? params.dropoffTs)
      const startTs =
        tripOption.estimate?.estimatedPickupTime.ts ?? tripOption.journeyOption?.scheduledStartTs
      ConfirmFooterStateStore.state = {
        isLoading,
        isDisabled: option === null,
        scheduledTime: isScheduled ? startTs : undefined,
        onCreatePress: press,
      }
    }, [params, tripOption, option, isLoading, press])

    return (
      <>
        <TripMap
          params={params}
          option={tripOption}
          restingHeights={[45, 90]}
          HandleComponent={Handle}
          footerComponent={BottomSheetConfirmFooter}
        />
        <SheetScrollView contentContainerStyle={styles.content}>
          {estimate && <EstimateServiceInfo estimate={estimate} />}
          {option ? (
            <TripTimelineView params={params} estimate={estimate} journeyOption={journeyOption} />
          ) : option === undefined && offer.error ? (
            <UnknownTrips isPaused={offer.error instanceof OfflineError} onRetry={renew} />
          ) : (
            <NoRidesAvailableView isLoading={isLoading} />
          )}
        </SheetScrollView>
      </>
    )
  }),
)

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } })
