import { router, Stack } from 'expo-router'
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library'

import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { ProfileEditScreen } from './ProfileEditScreen'

const platform = startPlatform()
signIn(platform)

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
  act(() => router.push('/menu'))
  act(() => router.push('/profile'))
  const confirm = await screen.findByText('Confirm')
  await act(async () => fireEvent.press(confirm))
  act(() => router.back())

  await waitFor(() => expect(platform.requests).toContainEqual(expect.stringContaining('PATCH')))
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(app.getPathname()).toBe('/menu')
})
