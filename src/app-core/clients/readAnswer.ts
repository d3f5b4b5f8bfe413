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
  // What is sent or deleted may be answered without a word; a question or a change gets a record.
  const isRecordDue = status === 200 && (this.method === 'get' || this.method === 'patch')
  if (data === '' && !isRecordDue) return data
  try {
    return JSON.parse(data)
  } catch {
    if (status >= 300) return data
    throw new AxiosError('The answer could not be read', AxiosError.ERR_BAD_RESPONSE, this)
  }
}
