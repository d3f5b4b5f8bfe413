import { RequestStatus } from '@quillon/domain-logic/request'

import { getStatusName } from '@/app-screens/booked-trips/rules/rideStatus'
import { Tag } from '@/design-system/timeline/Tag'

export const OnDemandStatusBadge = ({ status }: { status: RequestStatus }) => (
  <Tag
    color={status === RequestStatus.Cancelled ? 'red' : 'yellow'}
    label={getStatusName(status)}
  />
)
