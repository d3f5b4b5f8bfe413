import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { StoredRecord } from '../records/storedRecord'

/** An organisation's own pages for riders who open the app for the first time. */
export type RiderOnboardingFlow = StoredRecord & { steps: RiderOnboardingStep[] }

export type RiderOnboardingStep = {
  id: string
  /** The page's place, from 0. */
  index: number
  title: string
  text: string
  imageUrl: string
  imageAltText: string
  language: string
}

export class RiderOnboardingResource extends GenericResource {
  readonly list = this.buildList<RiderOnboardingFlow>()
  readonly post = this.buildPost<RiderOnboardingFlow>()
  readonly patch = this.buildPatch<RiderOnboardingFlow>()
}
