import type { WalletTopUp } from '@quillon/api-client/client/paymentMethods'
import type { AutoTopUpSettings } from '@quillon/api-client/client/walletAutoTopUp'
import type { WalletAutoTopUp, WalletTransaction } from '@quillon/api-client/records/wallet'
import {
  ConnectedAccountType,
  PaymentMethodTypeStatus,
} from '@quillon/api-client/vocabulary/paymentMethod'
import { PaymentProviderType } from '@quillon/api-client/vocabulary/paymentProvider'
import { isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

import type { ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { doOnce } from '@/app-core/clients/doOnce'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { WebViewHelper } from '@/app-core/web-view/WebViewHelper'

import { listSavedMethods } from './listSavedMethods'
import { noteCurrency } from './noteCurrency'
import { PaymentFlowHelper } from './PaymentFlowHelper'
import { PaymentMethodStore } from './PaymentMethodStore'

/* What changes the rider's wallet, each time once. The store's own loads hide their failures, so the
   platform is asked here what it holds. */

const readWallet = async (read: ApiClient) =>
  (await listSavedMethods(read)).find(
    ({ connectedAccountType }) => connectedAccountType === ConnectedAccountType.Wallet,
  )

type TopUp = Pick<WalletTopUp, 'userId' | 'amountToAdd' | 'chargePaymentMethodId'>
type TopUpTrace = { amount: number; timesBefore: number[] }

/** Charges another method. The wallet shows its new balance at once. */
export async function addWalletBalance(
  userId: string,
  amountToAdd: number,
  chargePaymentMethodId: string,
) {
  const balance = await topUpWallet({ userId, amountToAdd, chargePaymentMethodId })
  if (typeof balance === 'number') PaymentMethodStore.setWalletBalance(balance)
}

/** Charges another method, and gives the new balance if the platform tells it. */
export async function topUpWallet(topUp: TopUp): Promise<number | null | undefined> {
  const { amountToAdd: amount } = topUp
  let walletPaymentMethodTypeId = ''
  const expectSameCurrency = noteCurrency()
  const { balance } = await doOnce<{ balance?: number | null }, TopUpTrace>({
    name: 'top up the wallet',
    wish: topUp,
    counts: 'each time',
    takesMoney: true,
    async prepare(read) {
      const [typeId, { times }] = await Promise.all([
        findWalletTypeId(read),
        readTopUps(read, amount),
        expectSameCurrency(read),
      ])
      walletPaymentMethodTypeId = typeId
      return { amount, timesBefore: times }
    },
    pay: PaymentFlowHelper.purchaseDirectly,
    async send({ paymentMethods }) {
      const createdInterface = WebViewHelper.getCreatedInterface()
      const answer = await paymentMethods.addBalance({
        ...topUp,
        walletPaymentMethodTypeId,
        createdInterface,
      })
      return { balance: answer?.balance }
    },
    async find(read, trace) {
      const { balance: found, times } = await readTopUps(read, trace.amount)
      return hasNewTime(times, trace.timesBefore) ? { balance: found } : undefined
    },
  })
  return balance
}

async function readTopUps(read: ApiClient, amount: number) {
  const wallet = await readWallet(read)
  // The first top-up opens the wallet.
  const rows = wallet
    ? await read.paymentMethods.getWalletTransactions({ paymentMethodId: wallet.id })
    : { data: [] }
  return { balance: wallet?.balance, times: getTopUpTimes(rows.data, amount) }
}

async function findWalletTypeId({ paymentMethodTypes }: ApiClient): Promise<string> {
  const { data } = await paymentMethodTypes.list({ status: PaymentMethodTypeStatus.Active }, true)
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

type Settings = Omit<AutoTopUpSettings, 'createdInterface'>

/** Has the platform top the wallet up whenever the balance drops to an amount. */
export const enableAutoTopUp = (settings: Settings) =>
  doOnce<WalletAutoTopUp>({
    name: 'enable automatic top-ups',
    wish: settings,
    isWanted: (found) =>
      found.amount === settings.amount &&
      found.triggerAmount === settings.triggerAmount &&
      found.paymentMethodId === settings.paymentMethodId,
    takesMoney: true,
    prepare: noteCurrency(),
    send: ({ walletAutoTopUp }) =>
      walletAutoTopUp.post({
        ...settings,
        userId: AuthenticatorHelper.getRider().id,
        createdInterface: WebViewHelper.getCreatedInterface(),
      }),
    find: async (read) => (await readWallet(read))?.walletAutoTopUp ?? undefined,
  })

/** One that is gone already counts as disabled. */
export const disableAutoTopUp = (id: string) =>
  doOnce({
    name: `disable automatic top-ups/${id}`,
    async send({ walletAutoTopUp }) {
      try {
        await walletAutoTopUp.delete(id)
      } catch (error) {
        if (!isHttpErrorInRange(error, { min: 404, max: 404 })) throw error
      }
      return true
    },
    find: async (read) => (await readWallet(read))?.walletAutoTopUp?.id !== id || undefined,
  })
