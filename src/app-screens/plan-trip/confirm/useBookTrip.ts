import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'

import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useIsOpen } from '@/design-system/screen/useIsOpen'
import { st } from '@/locales'

import { tellWhyNotBooked } from './tellWhyNotBooked'
import { BookTripHelper, type BookTripResult } from '../booking/BookTripHelper'
import { shouldUseValidationScreen } from '../rules/shouldUseValidationScreen'
import type { TripOptionRecord } from '../rules/TripOptionRecord'

type Booking = { params: PlanTripParams; option: TripOptionRecord | null }

const mutationKey = ['bookTrip']

/** Books the chosen trip and opens it. The whole app has one booking at a time under way. */
export function useBookTrip() {
  const queryClient = useQueryClient()
  const isOpen = useIsOpen()
  const isBooking = useIsMutating({ mutationKey }) > 0
  const { mutate } = useMutation({
    mutationKey,
    // A booking never waits for the network to be sent later.
    networkMode: 'always',
    mutationFn: ({ params, option }: Booking) => bookTrip(params, option),
    onSuccess: (result) => (isOpen() ? openTrip(result) : tellThatItIsBooked()),
    onError: tellWhyNotBooked,
  })

  const book = useCallback(
    (booking: Booking) => {
      if (queryClient.isMutating({ mutationKey }) === 0) mutate(booking)
    },
    [queryClient, mutate],
  )
  return { isBooking, book }
}

async function bookTrip(params: PlanTripParams, option: TripOptionRecord | null) {
  if (option?.estimate) return BookTripHelper.bookRequestFromEstimate(params, option.estimate)
  if (option?.journeyOption) {
    return BookTripHelper.bookRequestFromJourneyOption(params, option.journeyOption)
  }
  throw new Error(st.screens.request.rideNoLongerAvailableContent())
}

function openTrip(result: BookTripResult) {
  const { type, id } = result
  if (result.type === 'request' && shouldUseValidationScreen(result)) {
    return routeTo('PlanTripValidate', { params: { requestId: id, serviceId: result.serviceId } })
  }
  dismissTo('Home')
  if (result.isActive) return routeTo('TripNavigator', { params: { type, id } })
  tellThatItIsBooked()
  routeTo('MyTrip', { params: { type, id } })
}

const tellThatItIsBooked = () => void showConfirmation({ text: st.screens.returnTrip.title() })
