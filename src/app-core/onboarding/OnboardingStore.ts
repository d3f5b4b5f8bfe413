import { makeAutoObservable } from 'mobx'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { isFlag } from '../persistence/savedValues'
import type { PersistedStore } from '../persistence/types'
import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

/** What the store of the rider's requests knows of earlier trips. */
type TripHistory = { isLoaded: boolean; lastCompletedRequest?: object | null }

/** Whether this install has shown its riders how the service works. */
export class OnboardingStoreClass implements PersistedStore {
  readonly name = 'OnboardingStore'
  readonly keptFields = { showFirstOnboarding: isFlag }

  /** The guide has not been finished on this install. */
  showFirstOnboarding = true

  constructor() {
    makeAutoObservable(this, { name: false, keptFields: false })
  }

  /** New riders read the guide before their first trip. Until the history is known, nobody is new. */
  shouldShowOnboardingBeforeTrip({ isLoaded, lastCompletedRequest }: TripHistory): boolean {
    return (
      !AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableRiderOnboarding) &&
      this.showFirstOnboarding &&
      isLoaded &&
      !lastCompletedRequest
    )
  }

  setOnboardingAsCompleted() {
    this.showFirstOnboarding = false
  }
}

export const OnboardingStore = new OnboardingStoreClass()
