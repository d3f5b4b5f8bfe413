import { useState } from 'react'
import { StyleSheet } from 'react-native'

import type { ReviewRating } from '@/app-core/routing/tripRoutes'
import { useGetRequest } from '@/app-screens/booked-trips/queries/useGetRequest'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { ReviewForm, type ReviewFormValues } from './ReviewForm'
import { useSendReview } from './useSendReview'
import { useGetCustomReviewTags } from '../queries/useGetCustomReviewTags'
import { getTagsForAdmin } from '../rules/reviewRules'

type Props = { requestId: string; rating?: ReviewRating }

/** Asks how a ride was. */
export function ReviewScreen({ requestId, rating }: Props) {
  const ride = useGetRequest(requestId)
  const { data: tags = { positiveTags: [], negativeTags: [] } } = useGetCustomReviewTags()
  const [values, setValues] = useState<ReviewFormValues>({ rating, comment: '', tags: [] })
  const { isSending, send } = useSendReview()
  const { data: request } = ride

  return (
    <LargeTitleScrollView
      title={st.screens.review.reviewTitle()}
      isDismissible
      showCloseButton
      style={styles.screen}
      footer={
        request && (
          <ButtonWrapper>
            <Button
              text={st.screens.review.sendFeedback()}
              isLoading={isSending}
              onPress={() =>
                send(request, {
                  ...values,
                  tags: getTagsForAdmin(values.rating, tags, values.tags) ?? [],
                })
              }
            />
          </ButtonWrapper>
        )
      }
    >
      <LoadedContent query={ride}>
        {(loaded) => (
          <ReviewForm request={loaded} tags={tags} values={values} onChange={setValues} />
        )}
      </LoadedContent>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundPrimary },
})
