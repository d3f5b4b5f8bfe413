import { connection } from './connection'
import { repeatReading } from './repeatReading'
import { recordingReporter } from '../logging/SentryHelper'

const failWith = (status?: number) =>
  Object.assign(new Error(`status ${status}`), {
    isHttpClientError: true,
    response: status && { status },
  })

beforeEach(() => {
  jest.useFakeTimers()
  recordingReporter.events.length = 0
  connection.userOrgToken = 'token'
})
afterEach(() => jest.useRealTimers())

test.each([
  ['without an answer is repeated until there is one', undefined, 3],
  ['that a busy platform refuses, too', 503, 3],
  ['that is refused for good isn’t', 403, 1],
])('a reading %s', async (_case, status, questions) => {
  const read = jest.fn().mockResolvedValue('read')
  read.mockRejectedValueOnce(failWith(status)).mockRejectedValueOnce(failWith(status))
  await repeatReading('the services', read)()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(read).toHaveBeenCalledTimes(questions)
  expect(recordingReporter.events).toHaveLength(1)
})

test('whoever has signed out is asked about no more', async () => {
  const read = jest.fn().mockRejectedValue(failWith())
  await repeatReading('the services', read)()
  connection.userOrgToken = null
  await jest.advanceTimersByTimeAsync(60_000)
  expect(read).toHaveBeenCalledTimes(1)
})
