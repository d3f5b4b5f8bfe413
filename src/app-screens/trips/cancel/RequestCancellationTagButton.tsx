import type { RequestCancellationReason } from '@quillon/api-client/vocabulary/cancellation'

import { getCancellationReason } from '@/app-screens/booked-trips/rules/cancellationReasons'
import { TagRadioButton, type TagRadioButtonProps } from '@/design-system/selection/TagButton'

type Props = Omit<TagRadioButtonProps<RequestCancellationReason>, 'name' | 'text'> & {
  reason: RequestCancellationReason
}

/** A reason for which riders cancel. */
export const RequestCancellationTagButton = ({ reason, ...rest }: Props) => (
  <TagRadioButton {...rest} id={reason} name={reason} text={getCancellationReason(reason)} />
)
