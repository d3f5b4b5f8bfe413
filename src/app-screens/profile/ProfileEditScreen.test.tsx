import { QueryClientProvider } from '@tanstack/react-query'
import { router, Stack } from 'expo-router'
import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library'

import { queryClient } from '@/app-core/queries/queryClient'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { ProfileEditScreen } from './ProfileEditScreen'

const platform = startPlatform()
signIn(platform)

function Layout() {
  useRouterReadiness()
  return (
    <QueryClientProvider client={queryClient}>
      <Stack />
    </QueryClientProvider>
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
