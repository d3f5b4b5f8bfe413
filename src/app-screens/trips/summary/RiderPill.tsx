import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { RepresenteeStore } from '@/app-screens/plan-trip/stores/RepresenteeStore'
import { st } from '@/locales'

import { UserPill } from './UserPill'

/** The rider of a trip, for those who book for others as well. */
export const RiderPill = observer(function RiderPill({ riderId }: { riderId?: string | null }) {
  const { rider } = AuthenticatorHelper
  if (!riderId || riderId === rider?.id) {
    return <UserPill firstName={st.common.me()} lastName="" photoUrl={rider?.photoUrl} />
  }
  const representee = RepresenteeStore.getRepresentee(riderId)
  return (
    <UserPill
      firstName={representee?.firstName}
      lastName={representee?.lastName}
      photoUrl={representee?.photoUrl}
    />
  )
})
