import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'

import { TextInput, type TextInputHandle } from './TextInput'

const text = () => screen.getByLabelText('Text')

test('a value given late is shown, but never takes the place of what was typed', () => {
  render(<TextInput aria-label="Text" />)
  screen.rerender(<TextInput aria-label="Text" value={0} />)
  expect(text()).toHaveDisplayValue('0')

  fireEvent.changeText(text(), '12')
  // What a form hands back while the rider types on.
  screen.rerender(<TextInput aria-label="Text" value="1" />)
  expect(text()).toHaveDisplayValue('12')

  screen.rerender(<TextInput aria-label="Text" value="1" forcedValue="new" />)
  expect(text()).toHaveDisplayValue('new')
})

test('typing and wiping it out at once leaves the input empty', () => {
  render(<TextInput aria-label="Text" />)
  fireEvent.changeText(text(), 'a')
  fireEvent.changeText(text(), '')
  screen.rerender(<TextInput aria-label="Text" value="a" />)
  expect(text()).toHaveDisplayValue('')
})

test('clearing reports the empty text', () => {
  const input = createRef<TextInputHandle>()
  const onChange = jest.fn()
  render(<TextInput ref={input} aria-label="Text" value="Main Street" onChange={onChange} />)
  fireEvent(text(), 'focus')
  act(() => input.current?.clear())
  expect(onChange).toHaveBeenCalledWith('')
})
