import { makeAutoObservable, observableRef } from 'mobx'

import { isRecord, isText, listOf, orNull } from '@/app-core/persistence/savedValues'
import type { PersistedStore } from '@/app-core/persistence/types'

import { shouldCallToBookFixedRouteLeg } from '../rules/optionLegKinds'
import type { OptionLeg } from '../rules/TripOptionRecord'

type PhonedBus = { readonly tripGtfsId: string; readonly phoneNumber: string | null }

const isPhonedBus = (saved: unknown): saved is PhonedBus =>
  isRecord<PhonedBus>(saved) && isText(saved.tripGtfsId) && orNull(isText)(saved.phoneNumber)

/** More than anybody has booked ahead. */
const maxLength = 50

/**
 * The buses of booked journeys that come only to those who call. The platform tells it of a journey that
 * is planned, and no longer of one that is booked.
 */
export class PhonedBusStoreClass implements PersistedStore {
  readonly name = 'PhonedBusStore'
  readonly keptFields = { buses: listOf(isPhonedBus) }

  buses: readonly PhonedBus[] = []

  constructor() {
    makeAutoObservable(this, { name: false, keptFields: false, buses: observableRef })
  }

  note(legs: readonly OptionLeg[]) {
    const phoned = legs.flatMap((leg) =>
      shouldCallToBookFixedRouteLeg(leg) && leg.tripGtfsId
        ? { tripGtfsId: leg.tripGtfsId, phoneNumber: leg.agencyPhoneNumber ?? null }
        : [],
    )
    const others = this.buses.filter(
      ({ tripGtfsId }) => !phoned.some((bus) => bus.tripGtfsId === tripGtfsId),
    )
    this.buses = [...phoned, ...others].slice(0, maxLength)
  }

  find(tripGtfsId: string | null | undefined) {
    return this.buses.find((bus) => bus.tripGtfsId === tripGtfsId)
  }

  clear() {
    this.buses = []
  }
}

export const PhonedBusStore = new PhonedBusStoreClass()
