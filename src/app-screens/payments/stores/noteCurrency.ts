import { runInAction } from 'mobx'

import type { ApiClient } from '@/app-core/clients/ApiClientBuilder'
import { expectRecord } from '@/app-core/errors/actionErrors'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { noteSession } from '@/app-core/session/noteSession'
import { st } from '@/locales'

/**
 * Top-ups and tickets name no currency: the platform takes that of the organisation, which may have another
 * one by now. Notes which the rider reads, for a check before anything is paid. If that fails, screens show
 * the present one.
 */
export function noteCurrency() {
  const isSameSession = noteSession()
  const { id, currency } = AuthenticatorHelper.getOrganization()
  return async ({ organizations }: ApiClient) => {
    const present = expectRecord(await organizations.get(id))
    if (present.currency === currency || !isSameSession()) return undefined
    runInAction(() => (AuthenticatorHelper.organization = present))
    throw new Error(st.payments.paymentErrorPriceChange())
  }
}
