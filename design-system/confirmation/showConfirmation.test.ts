import { screenReader } from '@/device/screen-reader'

import { ConfirmationModalStore } from './ConfirmationModalStore'
import { showConfirmation } from './showConfirmation'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  [false, 1500],
  [true, 4000],
])('with a screen reader: %s, the confirmation stays for %s ms', async (isEnabled, time) => {
  jest.spyOn(screenReader, 'isEnabled').mockResolvedValue(isEnabled)
  const end = showConfirmation({ text: 'Booked' })
  await jest.advanceTimersByTimeAsync(time - 1)
  expect(ConfirmationModalStore).toMatchObject({ open: true, params: { text: 'Booked' } })

  await jest.advanceTimersByTimeAsync(1)
  await end
  // The text must outlast the fade.
  expect(ConfirmationModalStore).toMatchObject({ open: false, params: { text: 'Booked' } })

  ConfirmationModalStore.setOpen()
  expect(ConfirmationModalStore.params).toEqual({ text: 'Done', viewMode: 'full' })
  ConfirmationModalStore.setClose()
})
