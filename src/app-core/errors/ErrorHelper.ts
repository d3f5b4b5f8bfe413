import { isHttpClientError } from '@quillon/http-client-utils/HttpClientError'

import { showAlert } from '@/device/alert'
import { st } from '@/locales'

import { EarlierAttemptError, EarlierChargeError, SessionEndedError } from './actionErrors'
import { withRemark } from './remarks'
import { isToldAsSignOut } from '../clients/failures'

type Fields = Record<string, unknown>

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null

const isFilledText = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== ''

/** The platform's own words for why a call failed. */
function readAnswer(thrown: unknown): string | undefined {
  if (!ErrorHelper.isNetworkError(thrown)) return undefined
  const { data, body } = thrown.response
  return [data, body].map((part) => isObject(part) && part.message).find(isFilledText)
}

/** Words for whatever a failed operation threw. */
export const ErrorHelper = {
  isError: (thrown: unknown): thrown is Error => thrown instanceof Error,
  isObject,

  /** Whether a server call failed with an answer. */
  isNetworkError: (thrown: unknown): thrown is { response: Fields } =>
    isObject(thrown) && isObject(thrown.response),

  /** The platform's name for why it refused a call. */
  getNetworkErrorName(thrown: unknown): string | undefined {
    if (!ErrorHelper.isNetworkError(thrown)) return undefined
    const { data } = thrown.response
    return isObject(data) && isFilledText(data.name) ? data.name : undefined
  },

  getMessage(thrown: unknown, fallback = st.errors.errorOccurred()): string {
    if (typeof thrown === 'string') return thrown.trim() || fallback
    // Its own message may be the HTTP library's: "Network Error", "Request failed with status code 502".
    if (isHttpClientError(thrown)) {
      return thrown.response ? readAnswer(thrown) || fallback : st.screens.login.noConnection()
    }
    if (ErrorHelper.isError(thrown)) return thrown.message || fallback
    if (!isObject(thrown)) return fallback
    if (isFilledText(thrown.message)) return thrown.message.trim()
    return readAnswer(thrown) || fallback
  },

  /**
   * Shows nothing for calls of a session that has ended: the rider has signed out, or was told
   * already that the login is no longer accepted.
   */
  displayErrorAlert(thrown: unknown) {
    if (thrown instanceof SessionEndedError || isToldAsSignOut(thrown)) return
    const { earlierAttemptTitle, generalAlertTitle } = st.helpers.errorHelpers
    const earlier = thrown instanceof EarlierAttemptError ? thrown : undefined
    const message = withRemark(thrown, ErrorHelper.getMessage(thrown))
    showAlert(
      earlier || thrown instanceof EarlierChargeError ? earlierAttemptTitle() : generalAlertTitle(),
      // After the message it would read as what hasn't been sent.
      [earlier?.what, message].filter(Boolean).join('\n\n'),
      [{ text: st.common.alertOk() }],
      { cancelable: false },
    )
  },
}
