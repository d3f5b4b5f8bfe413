import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { showAlert } from '@/device/alert'
import type { ScriptPageProps } from '@/device/script-page/types'

import { ResendCodeButton } from './ResendCodeButton'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))
let tellApp: ScriptPageProps['onMessage']
jest.mock('@/device/script-page', () => ({
  ScriptPage({ onMessage }: ScriptPageProps) {
    tellApp = onMessage
    return null
  },
}))

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) {
    await act(() => jest.advanceTimersByTimeAsync(1000))
  }
}

test('a code can be asked for after a minute, by a person, and then after another', async () => {
  const onPress = jest.fn(async () => undefined)
  render(<ResendCodeButton type="sms" onPress={onPress} />)
  expect(screen.getByText('Text me the code in 60s')).toBeTruthy()
  await pass(60)
  fireEvent.press(screen.getByText('Text me the code'))
  expect(onPress).not.toHaveBeenCalled()

  await act(async () => tellApp('{"token":"person"}'))
  expect(onPress).toHaveBeenCalledWith('sms', 'person')
  expect(screen.getByText('Text me the code in 60s')).toBeTruthy()
})

test('the minute also passes while the phone holds the app', async () => {
  render(<ResendCodeButton type="sms" onPress={jest.fn()} />)
  jest.setSystemTime(Date.now() + 60_000)
  await pass(1)
  expect(screen.getByText('Text me the code')).toBeTruthy()
})

test.each([
  ['fails', async () => act(async () => tellApp('{"error":"no"}'))],
  ['can’t be read', async () => act(async () => tellApp('<html>'))],
  ['never answers', () => pass(30)],
])('when the bot check %s, the rider is told and can try again', async (_case, end) => {
  render(<ResendCodeButton activateInitially type="voice" onPress={jest.fn()} />)
  fireEvent.press(screen.getByText('Call me with the code'))
  expect(showAlert).not.toHaveBeenCalled()
  await end()
  expect(showAlert).toHaveBeenCalledTimes(1)
  expect(screen.getByRole('button')).toBeEnabled()
})
