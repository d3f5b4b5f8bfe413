import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'

import { Time } from '@quillon/time/Time'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { SheetScrollView } from '@/device/bottom-sheet'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'
import { st } from '@/locales'
import { BottomSheetTitleHandle } from '@/map/sheet/BottomSheetTitleHandle'

import { BottomSheetConfirmFooter } from './BottomSheetConfirmFooter'
import { ConfirmFooterStateStore } from './ConfirmFooterStateStore'
import { TripTimelineView } from './TripTimelineView'
import { useBookTrip } from './useBookTrip'
import { EstimateServiceInfo } from '../option-card/EstimateServiceInfo'
import { NoRidesAvailableView } from '../option-card/NoRidesAvailableView'
import { useRefetchTripOption } from '../queries/useRefetchTripOption'
import { isOfferOver } from '../rules/offers'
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
    const { data: option, isLoading, refetch } = useRefetchTripOption(rider, params, tripOption)
    const { isBooking, book } = useBookTrip()
    const { estimate, journeyOption } = option ?? {}

    useEffect(() => {
      const isScheduled = Boolean(params.pickupTs ?? params.dropoffTs)
      const startTs = estimate?.estimatedPickupTime.ts ?? journeyOption?.scheduledStartTs
      ConfirmFooterStateStore.state = {
        isLoading: isLoading || isBooking,
        isDisabled: !option,
        scheduledTime: isScheduled ? startTs : undefined,
        onCreatePress() {
          // A phone that slept shows an old offer: the rider sees the new one before booking it.
          if (estimate && isOfferOver(estimate, Time.getNowTs())) void refetch()
          else book({ params, option })
        },
      }
    }, [params, option, estimate, journeyOption, isLoading, isBooking, book, refetch])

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
          ) : (
            <NoRidesAvailableView isLoading={isLoading} />
          )}
        </SheetScrollView>
      </>
    )
  }),
)

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } })
