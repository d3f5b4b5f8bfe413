/*
 * Presses three toggles in turn and compares every list that the field reports with the expected
 * one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { ToggleGroupField } from './ToggleGroupField'

test('days tapped one right after the other all count, in that order', () => {
  const onChange = jest.fn()
  const options = ['Mon', 'Tue', 'Wed'].map((value) => ({ value, label: value }))
  render(<ToggleGroupField label="Repeats on" options={options} onChange={onChange} />)
  const tap = (day: string, pageX: number) =>
    fireEvent.press(screen.getByText(day), { nativeEvent: { pageX, pageY: 500 } })
  tap('Mon', 30)
  tap('Tue', 60)
  tap('Mon', 30)
  // The second Mon takes the first one out again, so only Tue is left.
  expect(onChange.mock.calls).toEqual([[['Mon']], [['Mon', 'Tue']], [['Tue']]])
})
