import { isCancel } from 'axios'

import type { HttpClientError } from '@quillon/http-client-utils/HttpClientError'

import { connection } from './connection'
import { Logger } from '../logging/Logger'

/**
 * Whether an answer says that the platform no longer accepts this login. A banned rider stays signed
 * in: the ban may end, and the screens say what it means.
 */
export function isLoginRefused(error: unknown): boolean {
  const response = (error as Partial<HttpClientError> | null)?.response
  if (!response) return false
  const { status, data } = response
  const body = data as { name?: unknown } | null | undefined
  return (
    status === 401 ||
    String(body?.name ?? '').includes('ArchivedUserError') ||
    (status === 403 && !JSON.stringify(body ?? '').includes('UserBannedError'))
  )
}

type FailureListeners = {
  /** The platform refused the current login. */
  onLoginRefused: () => void
  /** A call got no answer at all. */
  onNoAnswer: (error: unknown) => void
}

const listeners: FailureListeners = { onLoginRefused: () => undefined, onNoAnswer: () => undefined }

/**
 * Sets what the whole app does about failed calls. Session and alerts import the clients, so they
 * can't be called from here directly.
 */
export const listenToFailures = (given: FailureListeners) => Object.assign(listeners, given)

const refusalsOfLogins = new WeakSet<object>()

/**
 * Whether a call failed because its login is no longer accepted. The rider has been told so then,
 * once for all calls that fail together.
 */
export const isToldAsSignOut = (error: unknown) =>
  typeof error === 'object' && error !== null && refusalsOfLogins.has(error)

/**
 * Tells the listeners of a failed call, made with `token`. A late refusal of a login that has been
 * replaced or given up says nothing about the present one. Never fails, so that the caller gets to
 * know its own error.
 */
export function reportFailure(failure: HttpClientError, token: string | undefined) {
  try {
    if (isLoginRefused(failure)) {
      // Without a login it is the sign-in itself that was refused.
      if (!token) return
      refusalsOfLogins.add(failure)
      if (token === connection.userOrgToken) listeners.onLoginRefused()
    } else if (!failure.response && !isCancel(failure)) {
      listeners.onNoAnswer(failure)
    }
  } catch (error) {
    Logger.error('Failed to react to a failed call', { error })
  }
}
