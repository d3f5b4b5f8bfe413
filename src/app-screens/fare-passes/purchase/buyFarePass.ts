import type { PaymentReference } from '@quillon/api-client/client/charges'
import type { FarePass, FarePassAllocation } from '@quillon/api-client/records/farePass'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce, lookForEarlier } from '@/app-core/clients/doOnce'
import { busySeconds } from '@/app-core/clients/timeouts'
import { MissingRecordError } from '@/app-core/errors/actionErrors'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'
import { PaymentFlowExpectedError } from '@/app-screens/payments/rules/paymentFailure'
import { PaymentFlowHelper } from '@/app-screens/payments/stores/PaymentFlowHelper'

import { listHeldPasses } from '../queries/farePasses'

/** The same for all passes: one in doubt is looked for first, also when the rider wants another by now. */
const what = 'buy a fare pass'

export type FarePassPurchase = { method: PaymentMethod; farePass: FarePass }

/** Buys a pass and pays for it, once, and gives the rider's own. */
export async function buyFarePass({
  method,
  farePass: { id, cost: amount, currency },
}: FarePassPurchase): Promise<FarePassAllocation> {
  const earlier = await lookForEarlier<FarePassAllocation>(what)
  if (earlier) return earlier
  const result = await PaymentFlowHelper.purchase(method, { amount, currency }, (payment) =>
    allocate(id, payment),
  )
  if (!result.success) throw new PaymentFlowExpectedError(result.reason)
  return result.value
}

function allocate(farePassId: string, payment: PaymentReference): Promise<FarePassAllocation> {
  const userId = AuthenticatorHelper.getRider().id
  const chargeId = 'chargeId' in payment ? payment.chargeId : undefined
  let idsBefore: string[] = []
  return doOnce(what, {
    async prepare() {
      // A charge of ours tells the pass by itself.
      if (!chargeId) idsBefore = (await listHeldPasses({ userId })).map(({ id }) => id)
    },
    async send() {
      const { farePassAllocations } = ApiClientBuilder.build({ timeoutSeconds: busySeconds })
      const createdInterface = WebViewHelper.getCreatedInterface()
      const held = await farePassAllocations.post({
        farePassId,
        userId,
        createdInterface,
        ...payment,
      })
      if (!held?.farePass) throw new MissingRecordError()
      return held
    },
    async look() {
      const passes = await listHeldPasses({ userId })
      return passes.find((held) =>
        chargeId
          ? held.chargeId === chargeId
          : held.farePassId === farePassId && !idsBefore.includes(held.id),
      )
    },
  })
}
