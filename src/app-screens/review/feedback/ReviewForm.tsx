import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Request } from '@quillon/api-client/records/request'

import { ReviewRating } from '@/app-core/routing/tripRoutes'
import { formatTimeAccordingToOrg } from '@/app-core/time/organizationTime'
import { truncateAddress } from '@/app-screens/booked-trips/rules/tripAddress'
import { TextField } from '@/design-system/fields/TextField'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { Disclaimer } from './Disclaimer'
import { ReviewTagButton } from './ReviewTagButton'
import { ThumbButton } from './ThumbButton'
import {
  getReviewDescription,
  getTagsForRider,
  type ReviewTagConfiguration,
} from '../rules/reviewRules'

/** `tags` are those that are chosen, in the rider's language. */
export type ReviewFormValues = { rating?: ReviewRating; comment: string; tags: string[] }

type Props = {
  request: Request
  tags: ReviewTagConfiguration
  values: ReviewFormValues
  onChange: (values: ReviewFormValues) => void
}

export function ReviewForm({ request, tags, values, onChange }: Props) {
  const texts = st.screens.review
  const { rating } = values
  const labels = getTagsForRider(rating, tags) ?? []
  const [timesRated, setTimesRated] = useState(0)

  /** What was said of the other thumb doesn't hold for this one. */
  function rate(thumbsUp: boolean) {
    setTimesRated(timesRated + 1)
    onChange({
      rating: thumbsUp ? ReviewRating.Positive : ReviewRating.Negative,
      comment: '',
      tags: [],
    })
  }
  const toggle = (label: string) =>
    onChange({
      ...values,
      tags: values.tags.includes(label)
        ? values.tags.filter((tag) => tag !== label)
        : [...values.tags, label],
    })

  return (
    <View style={styles.form}>
      <RideSummary request={request} />
      <View style={styles.thumbs}>
        <ThumbButton thumbsUp selected={rating === ReviewRating.Positive} onPress={rate} />
        <ThumbButton thumbsUp={false} selected={rating === ReviewRating.Negative} onPress={rate} />
      </View>
      {rating !== undefined && (
        <View style={styles.reasons}>
          <Text variant="bodyMedium">{getReviewDescription(rating)}</Text>
          <View style={styles.tags}>
            {labels.map((label) => (
              <ReviewTagButton
                key={label}
                tagLabel={label}
                active={values.tags.includes(label)}
                onPress={() => toggle(label)}
              />
            ))}
          </View>
        </View>
      )}
      <TextField
        // Each press of a thumb empties the field, which keeps its own text.
        key={timesRated}
        label={texts.otherReason()}
        placeholder={texts.otherReasonPlaceholder()}
        value={values.comment}
        onChange={(comment) => onChange({ ...values, comment })}
        maxLength={2048}
        multiline
        testID="review-text-input"
      />
      <Disclaimer />
    </View>
  )
}

function RideSummary({ request }: { request: Request }) {
  const { scheduledPickupTs, requestedDropoffAddress, scheduledDropoffAddress } = request
  const address = requestedDropoffAddress || scheduledDropoffAddress
  if (!scheduledPickupTs || !address) return null
  const date = formatTimeAccordingToOrg({
    value: scheduledPickupTs,
    showDate: true,
    showTime: false,
  })
  return (
    <Text color="contentSecondary">
      {st.screens.review.rideDateAndAddress({ date, address: truncateAddress(address) })}
    </Text>
  )
}

const styles = StyleSheet.create({
  form: { gap: 24, paddingHorizontal: 16, paddingBottom: 24 },
  thumbs: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  reasons: { gap: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
})
