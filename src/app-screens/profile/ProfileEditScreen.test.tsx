/*
 * Runs the profile screen in a test router against a test platform and checks what reaches the
 * rider's record. All tests share that record and the query client, so each sets the fields it
 * relies on before it renders.
 */
import { router, Stack } from 'expo-router'
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library'

import { queryClient } from '@/app-core/queries/queryClient'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { RiderMeQueryKey } from '@/app-core/session/riderMeQuery'
import { lateTexts, translate } from '@/locales'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'
import { addCustomField } from '@/testing/worldRecords'

import { ProfileEditScreen } from './ProfileEditScreen'

const platform = startPlatform()
const { agency, rider } = signIn(platform)

function Layout() {
  useRouterReadiness()
  return (
    <QueryCache>
      <Stack />
    </QueryCache>
  )
}

test('who goes back while the profile is saved is not led back once more', async () => {
  const Page = () => null
  const app = renderRouter(
    { _layout: Layout, index: Page, menu: Page, profile: { default: () => <ProfileEditScreen /> } },
    { initialUrl: '/' },
  )
  // The stack is now index, menu, profile. One step back ends at the menu, and a second one would
  // show as the index.
  act(() => router.push('/menu'))
  act(() => router.push('/profile'))
  const confirm = await screen.findByText('Confirm')
  await act(async () => fireEvent.press(confirm))
  act(() => router.back())

  // The PATCH proves that the save went on after the rider left. Five seconds of fake time then
  // let the confirmation pass and a late step back happen, if there were one.
  await waitFor(() => expect(platform.requests).toContainEqual(expect.stringContaining('PATCH')))
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(app.getPathname()).toBe('/menu')
})

test('only what the rider has changed is saved, whatever else the organisation has noted', async () => {
  for (const [key, type] of [
    ['Birthday', 'date'],
    ['Trips', 'number'],
    ['Nickname', 'text'],
  ] as const) {
    addCustomField(platform.getWorld(), agency, 'rider', { key, type, label: key })
  }
  // Drops what the earlier test has loaded, so that the screen asks the platform anew.
  queryClient.clear()
  // No custom field is defined for `unseen`, so the form can't show it, yet a save must not lose
  // it.
  const noted = { Birthday: '12/24/1980', Trips: '12', unseen: 'VIP' }
  Object.assign(rider, { metadata: { ...noted, Nickname: 'Bo' } })
  // The session gets a copy. When the record's metadata is replaced below, the copy still holds
  // 'VIP', so sending all metadata back would overwrite 'Moved'.
  AuthenticatorHelper.setRider({ ...rider })
  renderRouter({ _layout: Layout, index: () => <ProfileEditScreen /> })
  fireEvent.changeText(await screen.findByDisplayValue('Bo'), '')
  Object.assign(rider, { metadata: { ...rider.metadata, unseen: 'Moved' } })
  await act(async () => fireEvent.press(screen.getByText('Confirm')))
  await waitFor(() => expect(rider.metadata).toEqual({ ...noted, unseen: 'Moved', Nickname: '' }))
})

test('what another device has changed comes in beside what the rider types, and isn’t undone', async () => {
  Object.assign(rider, { firstName: 'Changed' })
  renderRouter({ _layout: Layout, index: () => <ProfileEditScreen /> })
  fireEvent.changeText(await screen.findByDisplayValue('Changed'), 'Typed')
  // Both names change on the platform while the first one is being edited: the last name has to
  // come in, and the typed first name has to stay.
  Object.assign(rider, { firstName: 'Other', lastName: 'Elsewhere' })
  await act(() => queryClient.refetchQueries({ queryKey: RiderMeQueryKey }))
  expect(await screen.findByDisplayValue('Elsewhere')).toBeOnTheScreen()
  // Another input would close the keyboard.
  const typed = screen.getByDisplayValue('Typed')
  // For a moment the typed text equals the platform's new value, so the field no longer differs
  // from it. The same input must live through this and take further typing.
  fireEvent.changeText(typed, 'Other')
  expect(typed).toHaveDisplayValue('Other')
  fireEvent.changeText(typed, 'Typed')
  await act(async () => fireEvent.press(screen.getByText('Confirm')))
  await waitFor(() => expect(rider).toMatchObject({ firstName: 'Typed', lastName: 'Elsewhere' }))
})

test('its fields are named anew when the texts come late', async () => {
  renderRouter({ _layout: Layout, index: () => <ProfileEditScreen /> })
  await screen.findByLabelText('First Name')
  const texts = translate as unknown as { lookUp: () => string }
  // Every text looked up from now on reads 'German', so a label that still says 'First Name' was
  // not looked up again.
  jest.spyOn(texts, 'lookUp').mockReturnValue('German')
  act(() => lateTexts.reportChanged())
  expect(screen.queryByLabelText('First Name')).toBeNull()
})
