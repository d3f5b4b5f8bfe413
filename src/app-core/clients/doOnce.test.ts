import type { HttpClientError } from '@quillon/http-client-utils/HttpClientError'

import { connection } from './connection'
import { doOnce } from './doOnce'
import { MissingRecordError } from '../errors/actionErrors'

const failWith = (status?: number) =>
  Object.assign(new Error(`status ${status}`), {
    isHttpClientError: true,
    response: status && { status },
  }) as HttpClientError

const lost = failWith()
const send = jest.fn<Promise<string>, []>()
const look = jest.fn<Promise<string | undefined>, []>()

let count = 0
/** The same action again, unless it is named. */
const act = (what = `test ${count}`) => doOnce(what, { send, look })

/** What came of an action, once all its readings have had their time. */
async function outcomeOf(action: Promise<string>) {
  const outcome = action.catch((error: Error) => error)
  await jest.advanceTimersByTimeAsync(60_000)
  return outcome
}

beforeEach(() => {
  count += 1
  jest.useFakeTimers()
  jest.resetAllMocks()
  connection.userOrgToken = 'token'
  send.mockResolvedValue('sent')
  look.mockResolvedValue(undefined)
})
afterEach(() => jest.useRealTimers())

test.each([
  ['no answer', lost, true],
  ['a success without its record', new MissingRecordError(), true],
  ['a gateway that gave up', failWith(504), true],
  ['a time-out', failWith(408), true],
  ['a conflict with its own repetition', failWith(409), true],
  ['a refusal', failWith(400), false],
  ['a failure of the app', new TypeError('no call'), false],
])('looks for the effect only after an unclear answer: %s', async (_case, failure, isUnclear) => {
  send.mockRejectedValue(failure)
  look.mockResolvedValueOnce(undefined).mockResolvedValue('found')
  expect(await outcomeOf(act())).toBe(isUnclear ? 'found' : failure)
  expect(look).toHaveBeenCalledTimes(isUnclear ? 2 : 0)
  expect(send).toHaveBeenCalledTimes(1)
})

test('without an effect the error is told, and the next press looks before it sends', async () => {
  send.mockRejectedValueOnce(lost)
  expect(await outcomeOf(act())).toBe(lost)
  expect(look).toHaveBeenCalledTimes(4)

  look.mockResolvedValue('came late')
  expect(await outcomeOf(act())).toBe('came late')
  expect(send).toHaveBeenCalledTimes(1)
  // What was found is settled: the next one is a new action.
  expect(await outcomeOf(act())).toBe('sent')
})

test('while nothing can be read, the outcome stays unknown and nothing is sent again', async () => {
  send.mockRejectedValueOnce(lost)
  look.mockRejectedValue(lost)
  expect(await outcomeOf(act())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(await outcomeOf(act())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(send).toHaveBeenCalledTimes(1)

  look.mockResolvedValue(undefined)
  expect(await outcomeOf(act())).toBe('sent')
})

test('what was there before is noted first; when that fails, nothing is sent', async () => {
  const prepare = jest.fn().mockRejectedValueOnce(lost)
  const actPrepared = () => outcomeOf(doOnce(`test ${count}`, { prepare, send, look }))
  expect(await actPrepared()).toBe(lost)
  expect([send, look].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  expect(await actPrepared()).toBe('sent')
})

test('slow readings stand for those that were due meanwhile', async () => {
  send.mockRejectedValue(lost)
  look.mockImplementation(
    () => new Promise((_resolve, reject) => setTimeout(() => reject(lost), 15_000)),
  )
  expect(await outcomeOf(act())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(look).toHaveBeenCalledTimes(2)
})

test('a second press joins the action that runs; another one runs beside it', async () => {
  const outcomes = [act(), act(), act('another')]
  expect(await Promise.all(outcomes)).toEqual(['sent', 'sent', 'sent'])
  expect(send).toHaveBeenCalledTimes(2)
})

test('after a sign-out nothing is read, sent or handed on', async () => {
  send.mockImplementation(async () => {
    connection.userOrgToken = null
    throw lost
  })
  expect(await outcomeOf(act())).toMatchObject({ name: 'SessionEndedError' })
  expect(look).not.toHaveBeenCalled()

  connection.userOrgToken = 'token of another rider'
  send.mockResolvedValue('sent')
  expect(await outcomeOf(act())).toBe('sent')
  expect(look).not.toHaveBeenCalled()
})
