import { useEffect, useRef } from 'react'
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native'

import { NativeObjectType } from '@quillon/api-client/vocabulary/customField'

import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { useCustomFieldsQuery } from '@/app-screens/profile/queries/useCustomFieldsQuery'
import { TextInputShimmer } from '@/design-system/forms/TextInputShimmer'
import { useKeyboardTop } from '@/design-system/layout/useKeyboardTop'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { ShimmerAnimationStateProvider } from '@/design-system/shimmer/ShimmerAnimationState'
import { ContentState, contentStateOf } from '@/design-system/states/contentState'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { useSheet } from '@/device/bottom-sheet'
import { st } from '@/locales'

import { CustomFieldsFooter, CustomFieldsFooterStore } from './CustomFieldsFooter'
import { TripCustomFieldsForm } from './TripCustomFieldsForm'
import type { TripOptionRecord } from '../rules/TripOptionRecord'
import { withTripOptionGuard } from '../start/planTripGuards'
import { SeenWhole } from '../step-sheet/SeenWhole'
import { StepSheet } from '../step-sheet/StepSheet'
import { PlanTripStore } from '../stores/PlanTripStore'
import { routeToNextStep } from '../stores/routeToNextStep'

const restingShares = [0.3, 0.85] as const

type Props = { params: PlanTripParams; tripOption: TripOptionRecord }

/** Asks what the organisation wants to know of a ride before it is booked. */
export const PlanTripCustomFieldsScreen = withTripOptionGuard<object>(
  function PlanTripCustomFieldsScreen({ params, tripOption }: Props) {
    const sheet = useSheet()
    const scroller = useRef<ScrollView>(null)
    const query = useCustomFieldsQuery(NativeObjectType.Request)
    const { defaultRequestMetadata } = PlanTripStore.getRider()
    const keyboard = Math.max(0, useWindowDimensions().height - useKeyboardTop())

    const { isFetching } = query
    const hasFields = Boolean(query.data?.length)
    /** Without the questions nothing is written: earlier answers count, and required ones are due. */
    const onPress = useStableHandler(async () => {
      const { data } = query.data ? query : await query.refetch()
      if (data?.length === 0) routeToNextStep('CustomFields')
    })
    useEffect(() => {
      if (!hasFields) CustomFieldsFooterStore.state = { isBusy: isFetching, onPress }
    }, [hasFields, isFetching, onPress])

    const scrollToTop = () => {
      sheet.expand()
      scroller.current?.scrollTo({ y: 0, animated: true })
    }
    const Content = contentStateOf(query) === ContentState.Failed ? SeenWhole : View
    return (
      <StepSheet
        ref={scroller}
        params={params}
        option={tripOption}
        title={st.request.additionalRideDetails()}
        restingShares={restingShares}
        Footer={CustomFieldsFooter}
        keyboard={keyboard}
        keyboardShouldPersistTaps="handled"
      >
        <Content style={styles.content}>
          <LoadedContent query={query} placeholder={<TripCustomFieldsShimmer />}>
            {(customFields) => (
              <TripCustomFieldsForm
                customFields={customFields}
                answers={{ ...defaultRequestMetadata, ...params.metadata }}
                scrollToTop={scrollToTop}
              />
            )}
          </LoadedContent>
        </Content>
      </StepSheet>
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
  content: { padding: 16 },
  outline: { gap: 20 },
})
