import { useState } from 'react'

import { ApiClientBuilder, type ApiClient } from '@/app-core/clients/ApiClientBuilder'
import type { ClientConfiguration } from '@/app-core/clients/ClientBuilderHelper'

type Options = { clientOptions?: ClientConfiguration; encodeParams?: boolean }

/**
 * One client of the platform for as long as the screen lives, as whoever was signed in then. The app's
 * own code builds one for each call instead.
 */
export function useApiClientBuilder({
  clientOptions,
  encodeParams = false,
}: Options = {}): ApiClient {
  const [client] = useState(() => ApiClientBuilder.build(clientOptions, encodeParams))
  return client
}
