import { act, renderHook, waitFor } from '@testing-library/react-native'

import {
  buildPaymentFailure,
  PaymentFlowExpectedError,
} from '@/app-screens/payments/rules/paymentFailure'
import { tripThroughTown } from '@/testing/findOffer'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useRenewal } from './useRenewal'
import { useRefetchTripOption } from '../queries/useRefetchTripOption'
import { useTripOptions } from '../queries/useTripOptions'
import { PlanTripStore } from '../stores/PlanTripStore'

const platform = startPlatform()
const { rider } = signIn(platform)
const priceChange = new PaymentFlowExpectedError(buildPaymentFailure('PriceChange'))

test('a refused offer doesn’t come back because the next one fails to', async () => {
  PlanTripStore.init(tripThroughTown)
  const params = PlanTripStore.getParams()!
  const options = renderHook(() => useTripOptions(rider, params), { wrapper: QueryCache })
  await waitFor(() => expect(options.result.current.tripOptions).not.toEqual([]))
  const [chosen] = options.result.current.tripOptions
  options.unmount()
  const { result } = renderHook(
    () => useRenewal(useRefetchTripOption(rider, params, PlanTripStore.tripOption ?? chosen!)),
    { wrapper: QueryCache },
  )
  const settle = () => waitFor(() => expect(result.current.isRenewing).toBe(false))
  expect(result.current.data).toBeDefined()

  await platform.spoil({ kind: 'error', status: 503, path: '/v1/estimates/bookingOptions' })
  act(() => result.current.renewIfRefused(priceChange))
  await settle()
  expect(result.current).toMatchObject({ data: undefined, error: expect.any(Error) })

  await platform.mend()
  act(() => result.current.renew())
  await settle()
  expect(result.current.data?.estimate).toBeDefined()
})
