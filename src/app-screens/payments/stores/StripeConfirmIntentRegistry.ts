import { routeTo } from '@/app-core/routing/navigation'
import { randomId } from '@/device/random-id'

export type ConfirmationInput = {
  stripePublicKey: string
  /** Whoever has it can act on the payment: it goes into no address and no log. */
  clientSecret: string
  stripeAccountId?: string
}

type Entry = {
  input: ConfirmationInput
  /** The first result counts. */
  complete: (isConfirmed: boolean) => void
}

/** Keeps what the page that confirms a payment needs, and who waits for its result. */
class StripeConfirmIntentRegistryClass {
  private readonly entries = new Map<string, Entry>()

  /** Opens the page and tells whether the payment was confirmed there. */
  routeToAsync(input: ConfirmationInput): Promise<boolean> {
    const callbackId = randomId()
    return new Promise((resolve) => {
      this.entries.set(callbackId, {
        input,
        complete: (isConfirmed) => {
          this.entries.delete(callbackId)
          resolve(isConfirmed)
        },
      })
      routeTo('StripeConfirmIntent', { params: { callbackId }, push: true })
    })
  }

  retrieve = (callbackId: string): Entry | undefined => this.entries.get(callbackId)
}

export const StripeConfirmIntentRegistry = new StripeConfirmIntentRegistryClass()
