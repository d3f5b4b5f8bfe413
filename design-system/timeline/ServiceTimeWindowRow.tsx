/*
 * Formats a time window in the organisation's time and shows it as a SegmentDetailRow with a
 * clock.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { formatTimeRangeAccordingToOrg } from '@/app-core/time/organizationTime'

import { SegmentDetailRow } from './SegmentDetailRow'

type Props = {
  /** In Unix seconds. */
  window: { min: number; max: number }
  /**
   * Gets both times already formatted, and puts them into a sentence.
   */
  translation: (times: { startTime: string; endTime: string }) => string
  style?: StyleProp<ViewStyle>
}

/** Between which times something happens. */
export const ServiceTimeWindowRow = ({ window, translation, style }: Props) => (
  <SegmentDetailRow
    icon="clock"
    message={translation(formatTimeRangeAccordingToOrg(window))}
    style={style}
  />
)
