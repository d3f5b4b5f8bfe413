import { fireEvent, render, screen } from '@testing-library/react-native'

import { moment } from '@quillon/time/moment'

import { routeTo } from '@/app-core/routing/navigation'
import { showAlert } from '@/device/alert'

import { DateTimeField, type DateTimeFieldProps } from './DateTimeField'
import { DateTimeModalCallbackRegistry } from './DateTimeModalCallbackRegistry'

jest.mock('@/app-core/routing/navigation')
jest.mock('@/device/alert')

const noon = moment('2026-03-21 12:00')

test.each<[string, Partial<DateTimeFieldProps>, string, string | number]>([
  ['a day from a text', { value: '2026-01-05' }, 'January 5, 2026', '2026-03-21'],
  ['a day from seconds', { value: moment('2026-01-05').unix() }, 'January 5, 2026', '2026-03-21'],
  ['a moment', { mode: 'datetime', value: 0 }, ' ', noon.unix()],
])('%s is shown, and another one reported', (_case, props, shown, reported) => {
  const onChange = jest.fn()
  render(<DateTimeField label="When" onChange={onChange} {...props} />)
  fireEvent.press(screen.getByText(shown))
  const { callbackId } = jest.mocked(routeTo).mock.lastCall![1]!.params as { callbackId: string }
  DateTimeModalCallbackRegistry.execute(callbackId, noon)
  DateTimeModalCallbackRegistry.execute(callbackId, noon)
  expect(onChange.mock.calls).toEqual([[reported]])
})

test('an unreadable value is complained of once', () => {
  const field = () => <DateTimeField label="When" mode="datetime" value="2026-01-05" />
  render(field())
  screen.rerender(field())
  expect(showAlert).toHaveBeenCalledTimes(1)
})
