import { useState } from 'react'

import type { PartyChange } from '@quillon/api-client/client/requests'
import type { Request } from '@quillon/api-client/records/request'
import { RiderSemantics } from '@quillon/domain-logic/rider'

import type { Count } from '@/app-core/routing/countMap'
import { useGetFareEstimate } from '@/app-screens/booked-trips/queries/useGetFareEstimate'
import { usePayAndPatchRequestMutation } from '@/app-screens/booked-trips/queries/usePayAndPatchRequestMutation'
import {
  CountOptionsForm,
  type CountOptionsFormProps,
} from '@/design-system/counters/CountOptionsForm'

import { FareChange } from './FareChange'
import { useRenewal } from '../confirm/useRenewal'
import { haveSameCounts, withCount } from '../rules/partyCounts'

type Props<Type extends string> = Omit<
  CountOptionsFormProps<Type>,
  'onPressCounter' | 'isUpdating' | 'ListHeaderComponent' | 'onSubmit'
> & {
  dataKey: 'riders' | 'accessibilityFeatures'
  request: Request
  showFareChanges?: boolean
  onSuccess: () => void
}

/** Changes who travels on a booked ride, or what they need, once its new fare is known. */
export function EditRequestOptionsForm<Type extends string>({
  dataKey,
  request,
  showFareChanges = false,
  onSuccess,
  ...form
}: Props<Type>) {
  const booked = form.items
  /** Null until the rider changes something. It stays when the ride turns out to be booked otherwise. */
  const [edited, setEdited] = useState<Count<Type>[] | null>(null)
  // As in planning, nobody travels without anyone.
  const isNobody = dataKey === 'riders' && edited?.length === 0
  const wanted = isNobody ? RiderSemantics.DEFAULT_RIDERS : edited
  const patchBody = wanted && ({ [dataKey]: wanted } as object as PartyChange)
  const isAsBooked = wanted !== null && haveSameCounts<string>(wanted, booked)
  const estimate = useGetFareEstimate(request.id, isAsBooked ? null : patchBody)
  const { data: fareEstimate, isRenewing, renew, renewIfRefused } = useRenewal(estimate)
  const change = usePayAndPatchRequestMutation(request, edited, {
    onSuccess,
    onError: renewIfRefused,
  })

  // The service may no longer take who is booked, or not who was counted before it was known: they can be
  // taken back.
  const counted = [...booked, ...(edited ?? [])]
  const itemTypes = [...new Set([...form.itemTypes, ...counted.map(({ type }) => type)])]
  const setCount = (type: Type, count: number) =>
    setEdited((present) => withCount(present ?? booked, type, count))

  function submit() {
    if (!patchBody) return onSuccess()
    if (isAsBooked) return change.mutate({ patchBody, isAsBooked })
    // Without a fare nobody knows what is to be paid, and the rider sees it first.
    if (!fareEstimate) return renew()
    const { requiresNewCharge, fare } = fareEstimate
    change.mutate({ patchBody, fare: requiresNewCharge ? fare : undefined })
  }

  return (
    <CountOptionsForm
      {...form}
      itemTypes={itemTypes}
      items={edited ?? booked}
      onPressCounter={setCount}
      isUpdating={estimate.isFetching || isRenewing || change.isPending}
      ListHeaderComponent={
        showFareChanges && fareEstimate ? (
          <FareChange request={request} fareEstimate={fareEstimate} />
        ) : undefined
      }
      onSubmit={submit}
    />
  )
}
