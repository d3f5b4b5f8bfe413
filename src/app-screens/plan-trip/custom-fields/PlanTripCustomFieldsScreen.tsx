import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ScrollView } from 'react-native'

import { NativeObjectType } from '@quillon/api-client/vocabulary/customField'

import { routeTo } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useCustomFieldsQuery } from '@/app-screens/profile/queries/useCustomFieldsQuery'
import { useRiderMe } from '@/app-screens/profile/queries/useRiderMe'
import { TextInputShimmer } from '@/design-system/forms/TextInputShimmer'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { ShimmerAnimationStateProvider } from '@/design-system/shimmer/ShimmerAnimationState'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { SheetScrollView, useSheet } from '@/device/bottom-sheet'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'
import { useFontScale } from '@/device/font-scale'
import { st } from '@/locales'
import { BottomSheetTitleHandle } from '@/map/sheet/BottomSheetTitleHandle'

import { CustomFieldsFooter, CustomFieldsFooterStore } from './CustomFieldsFooter'
import { TripCustomFieldsForm } from './TripCustomFieldsForm'
import type { TripOptionRecord } from '../rules/TripOptionRecord'
import { withTripOptionGuard } from '../start/planTripGuards'
import { TripMap } from '../trip-map/TripMap'

const Handle = (props: SheetHandleProps) => (
  <BottomSheetTitleHandle {...props} title={st.request.additionalRideDetails()} />
)

type Props = { params: PlanTripParams; tripOption: TripOptionRecord }

/** Asks what the organisation wants to know of a ride before it is booked. */
export const PlanTripCustomFieldsScreen = withTripOptionGuard<object>(
  function PlanTripCustomFieldsScreen({ params, tripOption }: Props) {
    const isEnlarged = useFontScale() > 1.4
    const sheet = useSheet()
    const scroller = useRef<ScrollView>(null)
    const { bottom } = useSafeAreaInsetsWithDefault()
    const query = useCustomFieldsQuery(NativeObjectType.Request)
    const { data: rider } = useRiderMe()

    const { isFetching } = query
    const hasFields = Boolean(query.data?.length)
    /** Without the questions nothing is written: earlier answers count, and required ones are due. */
    const onPress = useStableHandler(async () => {
      const { data } = query.data ? query : await query.refetch()
      if (data?.length === 0) routeTo('PlanTripConfirm')
    })
    useEffect(() => {
      if (!hasFields) CustomFieldsFooterStore.state = { isBusy: isFetching, onPress }
    }, [hasFields, isFetching, onPress])

    const scrollToTop = () => {
      sheet.expand()
      scroller.current?.scrollTo({ y: 0, animated: true })
    }
    return (
      <>
        <TripMap
          params={params}
          option={tripOption}
          // Large texts need more room beside the footer.
          restingHeights={isEnlarged ? [60, 90] : [30, 85]}
          HandleComponent={Handle}
          footerComponent={CustomFieldsFooter}
        />
        <SheetScrollView
          ref={scroller}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
        >
          <LoadedContent query={query} placeholder={<TripCustomFieldsShimmer />}>
            {(customFields) => (
              <TripCustomFieldsForm
                customFields={customFields}
                answers={{ ...rider?.defaultRequestMetadata, ...params.metadata }}
                scrollToTop={scrollToTop}
              />
            )}
          </LoadedContent>
        </SheetScrollView>
      </>
    )
  },
)

const TripCustomFieldsShimmer = () => (
  <ShimmerAnimationStateProvider>
    <View style={styles.outline}>
      <TextInputShimmer />
      <TextInputShimmer />
      <TextInputShimmer withTitle={false} />
    </View>
  </ShimmerAnimationStateProvider>
)

const styles = StyleSheet.create({
  content: { paddingTop: 16, paddingHorizontal: 16 },
  outline: { gap: 20 },
})
