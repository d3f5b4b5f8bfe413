/*
 * Drives the select field as a user would: open the sheet, pick, confirm, then look at what
 * `onChange` got. The last table calls `getSelectedOptionText` directly, without rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { getSelectedOptionText } from './getSelectedOptionText'
import { SelectField } from './SelectField'

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@gorhom/bottom-sheet/mock'))

const options = [
  { label: 'Red', value: 'r' },
  { label: 'Green', value: 'g' },
  { label: 'Blue', value: 'b' },
]
const open = () => fireEvent.press(screen.getByRole('spinbutton'))
// The field may show the same text.
const pick = (label: string) => fireEvent.press(screen.getAllByText(label).at(-1)!)
const confirm = () => fireEvent.press(screen.getByText('Confirm'))

// A picked value toggles: from `g`, pressing Blue adds `b` and pressing Green takes `g` out, which
// leaves `['b']`.
test.each([
  ['in the order picked', ['g'], ['Blue', 'Red'], ['g', 'b', 'r']],
  ['without what was picked twice', ['g'], ['Blue', 'Green'], ['b']],
  ['as nothing when none is left', ['g'], ['Green'], undefined],
])('several values are reported %s', (_case, value, picks, reported) => {
  const onChange = jest.fn()
  render(
    <SelectField
      label="Colour"
      isMultiSelect
      options={options}
      value={value}
      onChange={onChange}
    />,
  )
  open()
  picks.forEach(pick)
  // Picks are only staged, so nothing may be reported before the confirmation.
  expect(onChange).not.toHaveBeenCalled()
  confirm()
  expect(onChange).toHaveBeenCalledWith(reported)
})

test('a choice that was not confirmed is forgotten', () => {
  const onChange = jest.fn()
  render(<SelectField label="Colour" options={options} value="g" onChange={onChange} />)
  open()
  pick('Blue')
  // Opening again stages the `value` prop anew, so Blue is dropped and `g` is reported.
  open()
  confirm()
  expect(onChange).toHaveBeenCalledWith('g')
})

// In a list, a value without an option leaves an empty place between the commas.
test.each([
  [undefined, false, undefined],
  ['', false, undefined],
  ['r', false, 'Red'],
  ['gone', false, undefined],
  [['b', 'gone', 'r'], true, 'Blue, , Red'],
  [[], true, undefined],
])('%j reads %s', (value, isMulti, text) => {
  expect(getSelectedOptionText(value, options, isMulti)).toBe(text)
})
