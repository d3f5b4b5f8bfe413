import { keyValueStore } from '@/device/key-value-store'
import { keptTexts } from '@/testing/keptTexts'

import { RiderNotes } from './RiderNotes'
import { isText } from './savedValues'

const open = () => new RiderNotes('Charges', isText)

test('notes that the device fails to read for a while stay, together with those written meanwhile', async () => {
  jest.useFakeTimers()
  await open().write('ada', ['$3.50'])
  const read = jest.spyOn(keyValueStore, 'read').mockRejectedValue(new Error('busy'))
  const notes = open()
  const found = notes.read('ada')
  await jest.advanceTimersByTimeAsync(60_000)
  expect(await found).toEqual([])

  await notes.write('ada', ['$5.50'])
  expect(await notes.read('ada')).toEqual(['$5.50'])
  expect(keptTexts.get('Charges/ada')).not.toContain('$5.50')

  read.mockRestore()
  // Who writes still knows only of their own.
  await notes.write('ada', ['$5.50', '$7.50'])
  await notes.write('ada', ['$7.50'])
  expect(await open().read('ada')).toEqual(['$7.50', '$3.50'])
  expect(await notes.read('ada')).toEqual(['$7.50', '$3.50'])
  await notes.write('ada', [])
  expect(await open().read('ada')).toEqual([])
  jest.useRealTimers()
})

test('what was kept under the rider’s id alone is known to each account until it has notes of its own', async () => {
  await open().write('bob', ['$3.50'])
  await open().write('town/bob', [])
  expect(await open().read('town/bob')).toEqual([])
  expect(await open().read('valley/bob')).toEqual(['$3.50'])
})
