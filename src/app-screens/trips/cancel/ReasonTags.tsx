import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { RequestCancellationReason } from '@quillon/api-client/vocabulary/cancellation'

import { st } from '@/locales'

import { RequestCancellationTagButton } from './RequestCancellationTagButton'

/** The others aren't for riders to give. */
const riderReasons = [
  RequestCancellationReason.AlternativeMethod,
  RequestCancellationReason.LateDriver,
  RequestCancellationReason.ScheduleChange,
  RequestCancellationReason.Other,
]

type Props = {
  selectedReason: RequestCancellationReason | null
  onReasonChange: (reason: RequestCancellationReason) => void
  applicableReasons?: readonly RequestCancellationReason[]
  style?: StyleProp<ViewStyle>
}

export const ReasonTags = ({
  selectedReason,
  onReasonChange,
  applicableReasons = riderReasons,
  style,
}: Props) => (
  <View
    role="radiogroup"
    aria-label={st.screens.requestCancellation.description()}
    style={[styles.tags, style]}
  >
    {applicableReasons.map((reason) => (
      <RequestCancellationTagButton
        key={reason}
        reason={reason}
        active={reason === selectedReason}
        onValueChange={onReasonChange}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 14 } })
