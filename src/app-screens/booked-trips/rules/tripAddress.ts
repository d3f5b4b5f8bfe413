import { Language } from '@quillon/localization/languages'

import { LanguageHelper } from '@/locales/LanguageHelper'

import { isTripRequest, type ListedTrip } from './tripTimes'

/** English addresses begin with what tells one place from another; others are left whole. */
function splitAddress(address: string): [head: string, tail?: string] {
  const [head = '', ...tail] = address.split(', ')
  const isSplit = LanguageHelper.getCurrentLanguageCode() === Language.English && tail.length > 1
  return isSplit ? [head, tail.join(', ')] : [address]
}

export const truncateAddress = (address: string) => splitAddress(address)[0]

/** What `truncateAddress` leaves out. */
export const extractAddressTail = (address: string) => splitAddress(address)[1]

export function getTripAddress(trip: ListedTrip) {
  return isTripRequest(trip)
    ? {
        pickupAddress: trip.scheduledPickupAddress ?? trip.requestedPickupAddress,
        dropoffAddress: trip.scheduledDropoffAddress ?? trip.requestedDropoffAddress,
      }
    : { pickupAddress: trip.requestedStartAddress, dropoffAddress: trip.requestedEndAddress }
}
