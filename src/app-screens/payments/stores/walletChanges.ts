import type { WalletTopUp } from '@quillon/api-client/client/paymentMethods'
import type { AutoTopUpSettings } from '@quillon/api-client/client/walletAutoTopUp'
import type { WalletTransaction } from '@quillon/api-client/records/wallet'
import {
  ConnectedAccountType,
  PaymentMethodTypeStatus,
} from '@quillon/api-client/vocabulary/paymentMethod'
import { PaymentProviderType } from '@quillon/api-client/vocabulary/paymentProvider'
import { isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { busySeconds, readSeconds } from '@/app-core/clients/timeouts'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'

import { listSavedMethods } from './listSavedMethods'

/* What changes the rider's wallet, each time once. The store's own loads hide their failures, so the
   platform is asked here what it holds. */

const read = () => ApiClientBuilder.build({ timeoutSeconds: readSeconds })
const act = () => ApiClientBuilder.build({ timeoutSeconds: busySeconds })

const readWallet = async () =>
  (await listSavedMethods()).find(
    ({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Wallet,
  )

type TopUp = Pick<WalletTopUp, 'userId' | 'amountToAdd' | 'chargePaymentMethodId'>

/** Charges another method, and gives the new balance if the platform tells it. */
export async function topUpWallet(topUp: TopUp): Promise<number | null | undefined> {
  let walletPaymentMethodTypeId = ''
  let timesBefore: number[] = []

  async function readTopUps() {
    const wallet = await readWallet()
    // The first top-up opens the wallet.
    const rows = wallet
      ? await read().paymentMethods.getWalletTransactions({ paymentMethodId: wallet.id })
      : { data: [] }
    return { balance: wallet?.balance, times: getTopUpTimes(rows.data, topUp.amountToAdd) }
  }
  const { balance } = await doOnce('top up the wallet', {
    async prepare() {
      const [typeId, { times }] = await Promise.all([findWalletTypeId(), readTopUps()])
      walletPaymentMethodTypeId = typeId
      timesBefore = times
    },
    async send(): Promise<{ balance?: number | null }> {
      const createdInterface = WebViewHelper.getCreatedInterface()
      const answer = await act().paymentMethods.addBalance({
        ...topUp,
        walletPaymentMethodTypeId,
        createdInterface,
      })
      return { balance: answer?.balance }
    },
    async look() {
      const { balance: found, times } = await readTopUps()
      return hasNewTime(times, timesBefore) ? { balance: found } : undefined
    },
  })
  return balance
}

async function findWalletTypeId(): Promise<string> {
  const query = { status: PaymentMethodTypeStatus.Active }
  const { data } = await read().paymentMethodTypes.list(query, true)
  const type = data.find(
    ({ paymentProvider }) => paymentProvider?.type === PaymentProviderType.Wallet,
  )
  if (!type) throw new Error('Wallet payment method type not found')
  return type.id
}

/** Rows have no ids: when they were written tells top-ups of one amount apart. */
const getTopUpTimes = (rows: readonly WalletTransaction[], amount: number) =>
  rows
    .filter(({ type, amountChanged }) => type === 'topUp' && amountChanged === amount)
    .map(({ createdAt }) => createdAt)

/** Two may stem from the same second. */
const hasNewTime = (times: readonly number[], before: readonly number[]) => {
  const count = (list: readonly number[], time: number) => list.filter((each) => each === time)
  return times.some((time) => count(times, time).length > count(before, time).length)
}

/** Has the platform top the wallet up whenever the balance drops to an amount. */
export async function enableAutoTopUp(
  settings: Omit<AutoTopUpSettings, 'createdInterface'>,
): Promise<void> {
  const userId = AuthenticatorHelper.getRider().id
  await doOnce('enable automatic top-ups', {
    async send() {
      const createdInterface = WebViewHelper.getCreatedInterface()
      await act().walletAutoTopUp.post({ ...settings, userId, createdInterface })
      return true
    },
    look: async () => Boolean((await readWallet())?.walletAutoTopUp) || undefined,
  })
}

/** One that is gone already counts as disabled. */
export async function disableAutoTopUp(id: string): Promise<void> {
  await doOnce(`disable automatic top-ups/${id}`, {
    async send() {
      try {
        await act().walletAutoTopUp.delete(id)
      } catch (error) {
        if (!isHttpErrorInRange(error, { min: 404, max: 404 })) throw error
      }
      return true
    },
    look: async () => (await readWallet())?.walletAutoTopUp?.id !== id || undefined,
  })
}
