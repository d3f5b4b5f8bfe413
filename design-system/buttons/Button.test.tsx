import { fireEvent, render, screen } from '@testing-library/react-native'

import { Button } from './Button'
import { FocusPreservedButton } from './FocusPreservedButton'
import { AccessibilityFocusHelper } from '../accessibility/AccessibilityFocusHelper'

test.each([
  ['ready', {}, 1],
  ['disabled', { isDisabled: true }, 0],
  ['loading', { isLoading: true }, 0],
])('a %s button', (_state, props, presses) => {
  const onPress = jest.fn()
  render(<Button text="Book" onPress={onPress} {...props} />)
  fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})

test('a loading button keeps its label in place, for its size, but says that it is loading', () => {
  render(<Button text="Book" isLoading />)
  expect(screen.getByRole('button')).toBeBusy()
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  expect(screen.queryByText('Book')).toBeNull()
  expect(screen.getByText('Book', { includeHiddenElements: true })).toBeOnTheScreen()
})

test('the pressed control is remembered before its handler can open another screen', () => {
  const record = jest.spyOn(AccessibilityFocusHelper, 'setFocus')
  const onPress = jest.fn(() => expect(record).toHaveBeenCalledTimes(1))
  render(<FocusPreservedButton text="Go" onPress={onPress} />)
  fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalled()

  screen.rerender(<FocusPreservedButton text="Go" />)
  fireEvent.press(screen.getByRole('button'))
  expect(record).toHaveBeenCalledTimes(1)
})
