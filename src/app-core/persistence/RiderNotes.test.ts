import { keyValueStore } from '@/device/key-value-store'
import { keptTexts } from '@/testing/keptTexts'

import { RiderNotes } from './RiderNotes'
import { isText } from './savedValues'

test('notes that the device fails to read are never overwritten', async () => {
  jest.useFakeTimers()
  await new RiderNotes('Charges', isText).write('ada', ['$3.50'])
  const read = jest.spyOn(keyValueStore, 'read').mockRejectedValue(new Error('busy'))
  const notes = new RiderNotes('Charges', isText)
  const found = notes.read('ada')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await found).toEqual([])

  await notes.write('ada', ['$5.50'])
  expect(await notes.read('ada')).toEqual(['$5.50'])
  read.mockRestore()
  expect(keptTexts.get('Charges/ada')).toContain('$3.50')
  jest.useRealTimers()
})
