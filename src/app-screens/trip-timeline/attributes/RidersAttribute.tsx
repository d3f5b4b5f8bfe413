import type { RequestRiderType } from '@quillon/api-client/records/party'
import { RiderSemantics } from '@quillon/domain-logic/rider'

import { riderTypeToString } from '@/app-screens/plan-trip/rules/partyNames'
import { st } from '@/locales'

import { BaseTripAttribute } from './BaseTripAttribute'
import { describeCounts } from './describeCounts'

type Props = { riders?: readonly RequestRiderType[] | null; onChangePress?: () => void }

const icons = { 1: 'user', 2: 'user-group' } as const

export function RidersAttribute({ riders, onChangePress }: Props) {
  if (!riders?.length) return null
  const count = RiderSemantics.getNumRiders(riders)
  return (
    <BaseTripAttribute
      icon={count in icons ? icons[count as keyof typeof icons] : 'users'}
      label={describeCounts(riders, riderTypeToString)}
      accessibilityLabel={st.screens.myTrips.changeRiderCount()}
      onChangePress={onChangePress}
    />
  )
}
