/*
 * Checks what the field's frame adds to a text input: the choice of message, and the blocking of
 * changes.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { TextField } from './TextField'

test.each([
  [
    'hint and error',
    { hint: 'As on your card', error: 'Too short' },
    'Too short',
    'As on your card',
  ],
  [
    'a hidden error',
    { hint: 'As on your card', error: 'Too short', hideError: true },
    'As on your card',
    'Too short',
  ],
])('%s: one line below the input', (_case, texts, shown, hidden) => {
  render(<TextField label="Name" {...texts} />)
  expect(screen.getByText(shown)).toBeOnTheScreen()
  expect(screen.queryByText(hidden)).toBeNull()
})

// FieldWrapper replaces onChange with undefined when a field is disabled or read-only, so 0 calls
// are expected there and 1 for the plain field.
test.each([
  [{ isDisabled: true }, 0],
  [{ readOnly: true }, 0],
  [{}, 1],
])('%j: changes are reported %i times', (props, times) => {
  const onChange = jest.fn()
  render(<TextField label="Name" onChange={onChange} {...props} />)
  fireEvent.changeText(screen.getByLabelText('Name'), 'Ada')
  expect(onChange).toHaveBeenCalledTimes(times)
})
