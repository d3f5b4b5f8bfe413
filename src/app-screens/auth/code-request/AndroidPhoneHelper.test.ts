import { smsCodeService } from '@/device/sms-code'

import { AndroidPhoneHelperClass } from './AndroidPhoneHelper'

const remove = jest.fn()
let receive: (message: string) => void

jest.mock('@/device/sms-code', () => ({
  smsCodeService: {
    isSupported: true,
    getAppHashes: async () => ['hash'],
    listen: jest.fn(),
    askForOwnNumber: jest.fn(),
  },
}))
const { listen, askForOwnNumber } = jest.mocked(smsCodeService)

beforeEach(() => {
  jest.useFakeTimers()
  remove.mockClear()
  listen.mockImplementation(async (onMessage) => {
    receive = onMessage
    return { remove }
  })
})
afterEach(() => jest.useRealTimers())

test('a code asked for again is read for its own five minutes', async () => {
  const helper = new AndroidPhoneHelperClass()
  const hear = jest.fn()
  helper.addVerificationCodeListener(hear)

  expect(await helper.getAppHash()).toBe('hash')
  await jest.advanceTimersByTimeAsync(4 * 60_000)
  await helper.getAppHash()
  await jest.advanceTimersByTimeAsync(4 * 60_000)
  expect(remove).toHaveBeenCalledTimes(1)

  receive('Your ride is near')
  receive('123456 is your code')
  expect(hear.mock.calls).toEqual([['123456']])
  await jest.advanceTimersByTimeAsync(60_000)
  expect(remove).toHaveBeenCalledTimes(2)
})

test('a phone that doesn’t tell its number holds nobody up, and is asked again', async () => {
  const helper = new AndroidPhoneHelperClass()
  askForOwnNumber.mockReturnValueOnce(new Promise(() => undefined))
  const hint = helper.getPhoneNumberHint()
  await jest.advanceTimersByTimeAsync(5000)
  expect(await hint).toBeUndefined()

  askForOwnNumber.mockRejectedValueOnce(new Error('closed'))
  expect(await helper.getPhoneNumberHint()).toBeUndefined()
  askForOwnNumber.mockResolvedValueOnce('+15145550123')
  expect(await helper.getPhoneNumberHint()).toBe('+15145550123')
})
