/*
 * Checks how a scrolling screen keeps its end clear of the keyboard and of the phone's bottom bar,
 * by sending native events and reading the resulting padding.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, ScrollView, StyleSheet, View } from 'react-native'
import * as insets from 'react-native-safe-area-context'

import { LargeTitleScrollView } from './LargeTitleScrollView'
import { ButtonWrapper } from '../buttons/ButtonWrapper'
import { AboveKeyboard } from '../layout/AboveKeyboard'

// The screen asks for its route, which would need a navigator around it.
jest.mock('expo-router', () => ({ useRoute: () => ({}) }))

/**
 * The body set up below ends at 44 + 800 = 844 and the keyboard starts at 500, so 344 are covered,
 * more than the keyboard's own height of 300.
 */
const keyboard = { endCoordinates: { screenY: 500, height: 300 } }
const tell = (event: string) => act(() => DeviceEventEmitter.emit(event, keyboard))

function open() {
  render(
    <LargeTitleScrollView title="Your e-mail address">
      <View />
    </LargeTitleScrollView>,
  )
  // Host elements have a string as their type, so the first match is the native view that carries
  // the layout and the style.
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

  // No second show event is sent: the new screen has to know of the open keyboard by itself.
  const next = open()
  expect(next).toHaveStyle({ paddingBottom: 344 })
  tell('keyboardDidHide')
  expect(next).toHaveStyle({ paddingBottom: 0 })
})

it('leaves the space for the phone’s own bar to a footer', () => {
  const phone = { top: 47, right: 0, bottom: 34, left: 0 }
  jest.spyOn(insets, 'useSafeAreaInsets').mockReturnValue(phone)
  const readEnd = () =>
    StyleSheet.flatten(screen.UNSAFE_getByType(ScrollView).props.contentContainerStyle)

  render(<LargeTitleScrollView title="Cancel your trip?" />)
  expect(readEnd()).toMatchObject({ paddingBottom: 34 })

  // With a footer `useScreenEnd` gives 0, and the 34 move to the bar, so the space isn't added
  // twice.
  screen.rerender(<LargeTitleScrollView title="Cancel your trip?" footer={<ButtonWrapper />} />)
  expect(readEnd()).toMatchObject({ paddingBottom: 0 })
  const [bar] = screen
    .UNSAFE_getByType(ButtonWrapper)
    .findAll(({ type }) => typeof type === 'string')
  expect(bar).toHaveStyle({ paddingBottom: 34 })
})
