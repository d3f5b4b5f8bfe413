import { RequestStatus } from '@quillon/domain-logic/request'

import { Tag } from '@/design-system/timeline/Tag'
import { st } from '@/locales'

export const OnDemandStatusBadge = ({ status }: { status: RequestStatus }) => (
  <Tag
    color={status === RequestStatus.Cancelled ? 'red' : 'yellow'}
    label={st.enums.requestStatus[status]()}
  />
)
