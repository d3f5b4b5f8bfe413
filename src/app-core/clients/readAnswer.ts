import { AxiosError, type AxiosResponseTransformer, type InternalAxiosRequestConfig } from 'axios'

/**
 * Reads the platform's JSON. A gateway's page, half an answer or a missing record counts as a
 * failure, so that no store takes it for a record; with a failing status it is told as it came.
 */
export const readAnswer: AxiosResponseTransformer = function (
  this: InternalAxiosRequestConfig,
  data,
  _headers,
  status = 0,
) {
  if (typeof data !== 'string' || this.responseType) return data
  // A record is due to a question, a change and whatever was created (201), but not to every message.
  const isAskedOrChanged = this.method === 'get' || this.method === 'patch'
  const isRecordDue = status === 201 || (status === 200 && isAskedOrChanged)
  if (data === '' && !isRecordDue) return data
  try {
    return JSON.parse(data)
  } catch {
    if (status >= 300) return data
    throw new AxiosError('The answer could not be read', AxiosError.ERR_BAD_RESPONSE, this)
  }
}
