import { act, renderHook, waitFor } from '@testing-library/react-native'

import { Resources } from '@quillon/api-client/vocabulary/resources'

import { EarlierAttemptError } from '@/app-core/errors/actionErrors'
import { queryClient } from '@/app-core/queries/queryClient'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'

import { useBookTrip } from './useBookTrip'
import { useRenewal } from './useRenewal'
import { BookTripHelper } from '../booking/BookTripHelper'
import type { TripOptionRecord } from '../rules/TripOptionRecord'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))

test('the offer that an earlier attempt has taken can’t be pressed again, here or among the options', async () => {
  jest
    .spyOn(BookTripHelper, 'bookRequestFromEstimate')
    .mockRejectedValueOnce(new EarlierAttemptError(false))
  queryClient.setQueryData([Resources.Estimates, 'all'], ['taken'])
  const refetch = jest.fn(() => new Promise<never>(() => undefined))
  const { result } = renderHook(() => {
    const offer = useRenewal({ data: 'taken', error: null, refetch })
    return { offer: offer.data, ...useBookTrip(offer.renewIfRefused) }
  })

  act(() =>
    result.current.book({
      params: {} as PlanTripParams,
      option: { estimate: {} } as TripOptionRecord,
    }),
  )
  await waitFor(() => expect(result.current.isBooking).toBe(false))
  expect(result.current.offer).toBeUndefined()
  expect(refetch).toHaveBeenCalledTimes(1)
  expect(queryClient.getQueryData([Resources.Estimates, 'all'])).toBeUndefined()
})
