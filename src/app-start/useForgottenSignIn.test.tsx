import { router, Stack } from 'expo-router'
import { act, renderRouter } from 'expo-router/testing-library'

import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'

import { useForgottenSignIn } from './useForgottenSignIn'

const Page = () => null

function Layout() {
  useRouterReadiness()
  return <Stack />
}

function Home() {
  useForgottenSignIn()
  return null
}

test('the way back from home leads out of the app, not into the sign-in', () => {
  const app = renderRouter(
    { _layout: Layout, '(map)/index': Home, 'select-organization': Page, 'auth/verify': Page },
    { initialUrl: '/select-organization' },
  )
  act(() => routeTo('AuthVerify'))
  act(() => dismissTo('Home'))
  expect(app.getPathname()).toBe('/')
  expect(router.canGoBack()).toBe(false)
})
