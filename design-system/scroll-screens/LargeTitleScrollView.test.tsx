import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, View } from 'react-native'

import { LargeTitleScrollView } from './LargeTitleScrollView'
import { AboveKeyboard } from '../layout/AboveKeyboard'

jest.mock('expo-router', () => ({ useRoute: () => ({}) }))

const keyboard = { endCoordinates: { screenY: 500, height: 300 } }
const tell = (event: string) => act(() => DeviceEventEmitter.emit(event, keyboard))

function open() {
  render(
    <LargeTitleScrollView title="Your e-mail address">
      <View />
    </LargeTitleScrollView>,
  )
  const [body] = screen
    .UNSAFE_getByType(AboveKeyboard)
    .findAll(({ type }) => typeof type === 'string')
  const layout = { x: 0, y: 44, width: 390, height: 800 }
  fireEvent(body!, 'layout', { nativeEvent: { layout } })
  return body
}

it('ends above a phone’s keyboard, also above one that was open before', () => {
  const body = open()
  expect(body).toHaveStyle({ paddingBottom: 0 })
  tell('keyboardDidShow')
  expect(body).toHaveStyle({ paddingBottom: 344 })
  screen.unmount()

  const next = open()
  expect(next).toHaveStyle({ paddingBottom: 344 })
  tell('keyboardDidHide')
  expect(next).toHaveStyle({ paddingBottom: 0 })
})
