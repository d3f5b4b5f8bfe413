import { Alert, AppState, type AppStateStatus } from 'react-native'

import { showAlert } from '.'

/** Android's dialogs: only the latest stands, none comes in the background, and a new window has none. */
const android = {
  open: undefined as Parameters<typeof Alert.alert> | undefined,
  close() {
    const [, , , options] = android.open ?? []
    android.open = undefined
    options?.onDismiss?.()
  },
  press(text: string) {
    const button = android.open?.[2]?.find((one) => one.text === text)
    android.open = undefined
    button?.onPress?.()
  },
  become(state: AppStateStatus) {
    AppState.currentState = state
    tellState(state)
  },
}
const tellState = jest.mocked(AppState.addEventListener).mock.calls[0]![1] as (
  state: AppStateStatus,
) => void

const answers: string[] = []
const ask = (title: string, cancelable = false) =>
  showAlert(
    title,
    undefined,
    ['Yes', 'No'].map((text) => ({ text, onPress: () => answers.push(`${title} ${text}`) })),
    { cancelable, onDismiss: () => answers.push(`${title} closed`) },
  )

beforeEach(() => {
  answers.length = 0
  android.become('active')
  jest.spyOn(Alert, 'alert').mockImplementation((...dialog) => {
    android.close()
    if (AppState.currentState === 'active') android.open = dialog
  })
})

test('what is told while the app is away is read on the return, one after the other', () => {
  android.become('background')
  ask('Charged?')
  ask('Booked?')
  expect(android.open).toBeUndefined()

  android.become('active')
  android.press('Yes')
  expect(answers).toEqual(['Charged? Yes'])
  android.press('No')
  expect(answers).toEqual(['Charged? Yes', 'Booked? No'])
  expect(android.open).toBeUndefined()
})

test('a question that the system closed is asked again, one that the rider closed is not', () => {
  ask('Sign out?', true)
  ask('Retry?')
  android.become('background')
  android.close()
  android.become('active')
  expect([android.open?.[0], answers]).toEqual(['Sign out?', []])

  android.close()
  expect([android.open?.[0], answers]).toEqual(['Retry?', ['Sign out? closed']])
  // Still open when the rider is back from another app.
  android.become('background')
  android.become('active')
  android.press('Yes')
  expect(answers).toEqual(['Sign out? closed', 'Retry? Yes'])
})
