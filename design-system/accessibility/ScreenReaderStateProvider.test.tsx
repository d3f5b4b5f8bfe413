import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { screenReader } from '@/device/screen-reader'

import { ScreenReaderStateProvider, useIsScreenReaderEnabled } from './ScreenReaderStateProvider'

const State = () => <Text>{useIsScreenReaderEnabled() ? 'on' : 'off'}</Text>

test('screens learn whether a screen reader runs, also when that changes', async () => {
  const stop = jest.fn()
  const onChange = jest.spyOn(screenReader, 'onChange').mockReturnValue(stop)
  jest.spyOn(screenReader, 'isEnabled').mockResolvedValue(true)
  render(<State />, { wrapper: ScreenReaderStateProvider })
  expect(await screen.findByText('on')).toBeTruthy()

  act(() => onChange.mock.lastCall?.[0](false))
  expect(screen.getByText('off')).toBeTruthy()
  screen.unmount()
  expect(stop).toHaveBeenCalled()
})
