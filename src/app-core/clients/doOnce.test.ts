import { onlineManager } from '@tanstack/react-query'

import type { HttpClientError } from '@quillon/http-client-utils/HttpClientError'

import { hurry, outcomeOf } from '@/testing/outcomeOf'

import { AttemptStore } from './AttemptStore'
import { connection } from './connection'
import { doOnce } from './doOnce'
import { MissingRecordError } from '../errors/actionErrors'
import { openScreen } from '../routing/openScreen'

const failWith = (status?: number) =>
  Object.assign(new Error(`status ${status}`), {
    isHttpClientError: true,
    response: status && { status },
  }) as HttpClientError

const lost = failWith()
const send = jest.fn<Promise<string>, []>()
const find = jest.fn<Promise<string | undefined>, [client: unknown, trace: string]>()

type Wanted = { wish?: string; name?: string } & Pick<Parameters<typeof doOnce>[0], 'counts'>
const act = ({ wish = 'a', ...wanted }: Wanted = {}) =>
  doOnce({
    name: 'buy',
    wish,
    counts: 'each time',
    prepare: async () => `trace of ${wish}`,
    send,
    find,
    ...wanted,
  })

const earlier = {
  name: 'EarlierAttemptError',
  message: expect.stringContaining("hasn't been sent yet"),
}

beforeEach(() => {
  hurry()
  AttemptStore.clear()
  connection.userOrgToken = 'token'
  openScreen.getKey = () => 'screen'
  send.mockReset().mockResolvedValue('sent')
  find.mockReset().mockResolvedValue(undefined)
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
  find.mockResolvedValueOnce(undefined).mockResolvedValue('found')
  expect(await outcomeOf(act())).toBe(isUnclear ? 'found' : failure)
  expect(find).toHaveBeenCalledTimes(isUnclear ? 2 : 0)
  expect(send).toHaveBeenCalledTimes(1)
})

test('without an effect the error is told, and the next press looks before it sends', async () => {
  send.mockRejectedValueOnce(lost)
  expect(await outcomeOf(act())).toBe(lost)
  expect(find).toHaveBeenCalledTimes(4)

  find.mockResolvedValue('came late')
  expect(await outcomeOf(act())).toBe('came late')
  expect(send).toHaveBeenCalledTimes(1)
  // What was found is settled: the next one is a new action.
  expect(await outcomeOf(act())).toBe('sent')
})

describe('an earlier attempt that took effect after all', () => {
  beforeEach(async () => {
    send.mockRejectedValueOnce(lost)
    await outcomeOf(act())
    find.mockImplementation(async (_client, trace) => (trace === 'trace of a' ? 'a' : undefined))
  })

  test('is told as what it is to who wants something else; the next press acts', async () => {
    expect(await outcomeOf(act({ wish: 'b' }))).toMatchObject(earlier)
    expect(send).toHaveBeenCalledTimes(1)
    expect(await outcomeOf(act({ wish: 'b' }))).toBe('sent')
  })

  test.each([
    ['a purchase was another one', 'each time', earlier],
    ['what changes nothing again is done', 'once a wish', 'a'],
    ['what can only be once is done', 'once', 'a'],
  ] as const)('when the rider had left the screen, %s', async (_case, counts, outcome) => {
    openScreen.getKey = () => 'the same screen, opened again'
    const result = await outcomeOf(act({ counts }))
    if (typeof outcome === 'string') expect(result).toBe(outcome)
    else expect(result).toMatchObject(outcome)
    expect(send).toHaveBeenCalledTimes(1)
  })

  test('stands where there can be only one', async () => {
    expect(await outcomeOf(act({ wish: 'b', counts: 'once' }))).toMatchObject({
      message: expect.stringContaining('nothing more was sent'),
    })
  })
})

test.each([
  ['may still take effect: it is waited for', 3, earlier],
  ['long ago has had its time', 3600, 'sent'],
])('an attempt that was cut off before its answer %s', async (_case, secondsAgo, outcome) => {
  const sentTs = Date.now() / 1000 - secondsAgo
  AttemptStore.note({ name: 'buy', wish: 'a', trace: 'a', sentTs }, { isKept: true })
  find.mockResolvedValueOnce(undefined).mockResolvedValue('came late')
  const result = await outcomeOf(act())
  if (typeof outcome === 'string') expect(result).toBe(outcome)
  else expect(result).toMatchObject(outcome)
})

test('an attempt that had no effect is over with the next press, and never counts as a later one', async () => {
  send.mockRejectedValueOnce(lost)
  await outcomeOf(act())
  expect(await outcomeOf(act({ wish: 'b' }))).toBe('sent')
  find.mockResolvedValue('of another action')
  expect(await outcomeOf(act())).toBe('sent')
})

test('while nothing can be read, the outcome stays unknown and nothing is sent again', async () => {
  send.mockRejectedValueOnce(lost)
  find.mockRejectedValue(lost)
  expect(await outcomeOf(act())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(await outcomeOf(act({ wish: 'b' }))).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(send).toHaveBeenCalledTimes(1)

  find.mockResolvedValue(undefined)
  expect(await outcomeOf(act())).toBe('sent')
})

test('a note that makes no sense is in the way only once', async () => {
  AttemptStore.note({ name: 'buy' }, { isKept: true })
  find.mockRejectedValueOnce(new TypeError('no trace'))
  expect(await outcomeOf(act())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(await outcomeOf(act())).toBe('sent')
})

test('what tells the effect is gathered before anything is paid; when that fails, nothing is', async () => {
  const prepare = jest.fn().mockRejectedValueOnce(lost)
  const pay = jest.fn((buy: (payment: string) => Promise<string>) => buy('paid'))
  const actPrepared = () => outcomeOf(doOnce({ name: 'buy', prepare, pay, send, find }))
  expect(await actPrepared()).toBe(lost)
  expect([pay, send, find].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0])
  expect(await actPrepared()).toBe('sent')
  expect(send).toHaveBeenCalledWith(expect.anything(), 'paid')
})

test('slow readings stand for those that were due meanwhile', async () => {
  send.mockRejectedValue(lost)
  find.mockImplementation(
    () => new Promise((_resolve, reject) => setTimeout(() => reject(lost), 15_000)),
  )
  expect(await outcomeOf(act())).toMatchObject({ name: 'OutcomeUnknownError' })
  expect(find).toHaveBeenCalledTimes(2)
})

test('a second press joins the action that runs; another wish waits until it has ended', async () => {
  const running: string[] = []
  send.mockImplementation(async () => {
    running.push('begins')
    await new Promise((resolve) => setTimeout(resolve, 1000))
    running.push('ends')
    return 'sent'
  })
  const outcomes = [act(), act(), act({ wish: 'b' })]
  await jest.advanceTimersByTimeAsync(3000)
  expect(await Promise.all(outcomes)).toEqual(['sent', 'sent', 'sent'])
  expect(running).toEqual(['begins', 'ends', 'begins', 'ends'])
})

test('after a sign-out nothing is read, sent or handed on', async () => {
  send.mockImplementation(async () => {
    connection.userOrgToken = null
    throw lost
  })
  expect(await outcomeOf(act())).toMatchObject({ name: 'SessionEndedError' })
  expect(find).not.toHaveBeenCalled()
})

test('without a connection nothing is sent, and the rider knows at once', async () => {
  onlineManager.setOnline(false)
  await expect(act()).rejects.toThrow('No connection')
  onlineManager.setOnline(true)
  expect(send).not.toHaveBeenCalled()
})
