/*
 * Drives FileField with a mocked picker and alert, and with uploads whose promises the tests
 * resolve by hand. That gives them control over the order of picks and answers, which is what
 * decides the file that gets reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'

import type { FileResponse } from '@quillon/http-client-utils/files'

import { showAlert } from '@/device/alert'
import { pickFile } from '@/device/file-picker'

import { FileField } from './FileField'

jest.mock('@/device/file-picker')
jest.mock('@/device/alert')

const picked = (name: string, type = 'application/pdf') => ({ name, type, uri: `file:///${name}` })
/**
 * The async act lets the picker's promise settle, and the upload start, before the test goes on.
 */
const press = () => act(async () => fireEvent.press(screen.getByLabelText('Card')))

test('the file picked last wins, whichever upload ends first', async () => {
  // Filled in the order of the picks: ends[0] finishes 'old' and ends[1] finishes 'new'.
  const ends: ((file: FileResponse) => void)[] = []
  const onChange = jest.fn()
  const upload = () => new Promise<FileResponse>((resolve) => ends.push(resolve))
  render(<FileField label="Card" upload={upload} onChange={onChange} />)
  for (const name of ['old', 'new']) {
    jest.mocked(pickFile).mockResolvedValueOnce(picked(name))
    await press()
  }
  expect(screen.getByText('Uploading...')).toBeOnTheScreen()

  const stored = (name: string) => ({ id: name, name, format: 'pdf', size: 1 })
  // Pick 2 ends first and is stored as the latest; pick 1 then finds 1 < 2 and is dropped without
  // a report.
  await act(async () => ends[1]!(stored('new')))
  await act(async () => ends[0]!(stored('old')))
  expect(onChange.mock.calls).toEqual([[stored('new')]])
  // The count of running uploads has gone from 2 through 1 to 0.
  expect(screen.queryByText('Uploading...')).toBeNull()
})

test('a file of another kind is refused, and the one on its way still counts', async () => {
  let end: (file: FileResponse) => void
  const upload = jest.fn(() => new Promise<FileResponse>((resolve) => (end = resolve)))
  const onChange = jest.fn()
  render(<FileField label="Card" upload={upload} onChange={onChange} />)
  jest.mocked(pickFile).mockResolvedValueOnce(picked('card.pdf'))
  await press()
  // The refused file takes number 2 but never gets stored, so the latest stored number is still 0
  // and pick 1 can report.
  jest.mocked(pickFile).mockResolvedValueOnce(picked('page.html', 'text/html'))
  await press()
  expect(upload).toHaveBeenCalledTimes(1)
  expect(jest.mocked(showAlert).mock.calls[0]?.[1]).toBe('Invalid MIME type uploaded')

  const card = { id: '1', name: 'card.pdf', format: 'pdf', size: 1 }
  await act(async () => end(card))
  expect(onChange).toHaveBeenCalledWith(card)
})

test('what the rider fills in during the upload is kept', async () => {
  let end: (file: FileResponse) => void
  const upload = () => new Promise<FileResponse>((resolve) => (end = resolve))
  const onChange = jest.fn()
  // Each drawing makes a new handler that holds its own note.
  const draw = (note: string) => (
    <FileField label="Card" upload={upload} onChange={({ id }) => onChange({ note, id })} />
  )
  render(draw(''))
  jest.mocked(pickFile).mockResolvedValueOnce(picked('card.pdf'))
  await press()
  // The handler is replaced while the upload runs; the answer must reach the new one, or the typed
  // note would be lost.
  screen.rerender(draw('typed meanwhile'))
  await act(async () => end({ id: '1', name: 'card.pdf', format: 'pdf', size: 1 }))
  expect(onChange).toHaveBeenCalledWith({ note: 'typed meanwhile', id: '1' })
})
