import { QueryObserver } from '@tanstack/react-query'

import { hurry } from '@/testing/outcomeOf'
import { startPlatform } from '@/testing/startPlatform'

import { queryClient } from './queryClient'
import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { connection } from '../clients/connection'

const platform = startPlatform()

beforeEach(hurry)
afterEach(() => jest.useRealTimers())

test.each([
  ['a refusal stands', { kind: 'error', status: 404 }, 1, 'error'],
  ['a line that swallows everything isn’t waited for twice', { kind: 'hang' }, 1, 'error'],
  [
    'a server that is busy for a moment is asked again',
    { kind: 'error', status: 503 },
    2,
    'success',
  ],
] as const)('%s', async (_case, fault, calls, status) => {
  connection.userOrgToken = platform.tokenOf(0)
  await platform.spoil({ ...fault, times: 1 })
  platform.requests.length = 0
  const observer = new QueryObserver(queryClient, {
    queryKey: [_case],
    queryFn: () => ApiClientBuilder.build().users.getMeRider(),
  })
  const end = observer.subscribe(() => undefined)
  for (let second = 0; second < 20; second += 1) {
    await jest.advanceTimersByTimeAsync(1000)
    await new Promise((resolve) => setImmediate(resolve))
  }
  expect(observer.getCurrentResult().status).toBe(status)
  expect(platform.requests).toHaveLength(calls)
  end()
})
