/*
 * Pins down who owns the text of an input: the first value given, the typing that follows, or a
 * screen that forces its own. The cases render the whole TextInput, find the field by its label
 * and compare what shows with what is reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef, useState } from 'react'

import { TextInput, type TextInputHandle, type TextInputProps } from './TextInput'

const text = () => screen.getByLabelText('Text')

test('a value given late is shown, but never takes the place of what was typed', () => {
  render(<TextInput aria-label="Text" />)
  // The number 0 is a text like others; only null, undefined and the empty string count as none.
  screen.rerender(<TextInput aria-label="Text" value={0} />)
  expect(text()).toHaveDisplayValue('0')

  fireEvent.changeText(text(), '12')
  // What a form hands back while the rider types on.
  screen.rerender(<TextInput aria-label="Text" value="1" />)
  expect(text()).toHaveDisplayValue('12')

  // The forced value differs from the typed '12', so it shows in its place.
  screen.rerender(<TextInput aria-label="Text" value="1" forcedValue="new" />)
  expect(text()).toHaveDisplayValue('new')
})

// Wiped out text is an empty string, not undefined. That is why the late 'a' is no longer taken as
// the text to start with.
test('typing and wiping it out at once leaves the input empty', () => {
  render(<TextInput aria-label="Text" />)
  fireEvent.changeText(text(), 'a')
  fireEvent.changeText(text(), '')
  screen.rerender(<TextInput aria-label="Text" value="a" />)
  expect(text()).toHaveDisplayValue('')
})

/** As a screen that drives its field. */
function DrivenInput({ onChange }: Pick<TextInputProps, 'onChange'>) {
  const [driven, setDriven] = useState('')
  // Hands back what was reported, without blanks. After ' Anna ' the field is forced to 'Anna',
  // which equals its own text when trimmed, so the blanks stay on show.
  const change = (typed: string) => {
    setDriven(typed)
    onChange?.(typed)
  }
  return <TextInput aria-label="Text" forcedValue={driven} onChange={change} />
}

test.each([
  ['keeps its text', TextInput],
  ['is driven', DrivenInput],
])('blanks around the text show but aren’t reported by a field that %s', (_case, Input) => {
  const onChange = jest.fn()
  render(<Input aria-label="Text" onChange={onChange} />)
  // The lone blank is the edge case: it shows, yet the report is empty.
  for (const [typed, reported] of [
    [' ', ''],
    [' Anna ', 'Anna'],
    [' Anna M', 'Anna M'],
  ]) {
    fireEvent.changeText(text(), typed)
    expect(text()).toHaveDisplayValue(typed!)
    expect(onChange).toHaveBeenLastCalledWith(reported)
  }
})

test('clearing reports the empty text', () => {
  const input = createRef<TextInputHandle>()
  const onChange = jest.fn()
  render(<TextInput ref={input} aria-label="Text" value="Main Street" onChange={onChange} />)
  fireEvent(text(), 'focus')
  // The handle is called outside any event, so act is needed to have the state settle before the
  // check.
  act(() => input.current?.clear())
  expect(onChange).toHaveBeenCalledWith('')
})
