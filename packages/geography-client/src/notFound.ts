import type { AxiosResponse } from 'axios'

import { isHttpErrorInRange } from '@quillon/http-client-utils/HttpClientError'

const NOT_FOUND = { min: 404, max: 404 }

/** The body of the answer, or what stands for data that doesn't exist. */
export async function unlessNotFound<Body, Absent>(
  answer: Promise<AxiosResponse<Body>>,
  absent: Absent,
): Promise<Body | Absent> {
  try {
    return (await answer).data
  } catch (error) {
    if (isHttpErrorInRange(error, NOT_FOUND)) return absent
    throw error
  }
}
