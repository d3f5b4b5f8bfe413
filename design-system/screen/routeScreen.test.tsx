/*
 * Mounts small in-memory routers around `routeScreen` and reads the drawn text, the path or a
 * mock's calls to see what became of a screen. The first helpers serve the tests on parameters,
 * feature flags and failures, which share one set of routes. The tests on late answers build
 * routers of their own with a `Stack`, where one screen can cover another. They catch a hook's
 * callback in an outer variable through an effect, so that it can be called from outside the tree,
 * as a late answer would.
 */
import { router, Slot, Stack, useNavigationContainerRef } from 'expo-router'
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library'
import { useEffect, useState } from 'react'
import { Text } from 'react-native'
import { z } from 'zod'

import { defineRoute } from '@/app-core/routing/RouteDefinition'
import { useRouterReadiness } from '@/app-core/routing/routerReadiness'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { routeScreen } from './routeScreen'
import { useIsOpen, useLeadOn } from './useIsOpen'
import { useLeadOnFromOrder } from './useLeadOnFromOrder'

/**
 * Prints what the screen was given, so that a test can compare the parsed parameters as text.
 */
const Shown = (params: object) => <Text>{JSON.stringify(params)}</Text>
/**
 * Stands outside the component so that a test can change it between the failed drawing and the
 * retry.
 */
let isBroken = false
function Fragile() {
  if (isBroken) throw new Error('A record lacks its location')
  return <Text>whole</Text>
}
/**
 * Addresses carry text: "2" becomes 2, while "two" becomes NaN, which `z.number()` rejects. A
 * missing value already fails at `z.string()`.
 */
const count = z.string().transform(Number).pipe(z.number())

function Layout() {
  useRouterReadiness()
  return <Slot />
}

/**
 * The index page shows "home", which is how a test sees that a screen has closed itself.
 */
const open = (initialUrl: string) =>
  renderRouter(
    {
      _layout: Layout,
      index: () => <Text>home</Text>,
      'modals/needs': routeScreen(
        defineRoute('Needs', '/modals/needs', z.object({ count })),
        Shown,
      ),
      'modals/takes': routeScreen(
        defineRoute('Takes', '/modals/takes', z.object({ count: count.optional() })),
        Shown,
      ),
      'trips/fragile': routeScreen(defineRoute('Fragile', '/trips/fragile'), Fragile),
      'trips/report': routeScreen(defineRoute('Report', '/trips/report'), Shown, {
        feature: 'riderTripsReportGeneration',
      }),
    },
    { initialUrl },
  )

// `needs` can't parse an empty object either, so a bad or absent count closes it. `takes` can, so
// "two" is dropped and the screen opens with `{}`.
test.each([
  ['/modals/needs?count=2', '{"count":2}'],
  ['/modals/needs?count=two', 'home'],
  ['/modals/needs', 'home'],
  ['/modals/takes?count=2', '{"count":2}'],
  ['/modals/takes?count=two', '{}'],
])('%s shows %s', (address, shown) => {
  expect(open(address).getByText(shown)).toBeTruthy()
})

// `First` keeps the parameters of its first drawing in state, so its text tells a new instance
// from one that went on. With `goesOn` the screen gets no key from its parameters, and id 1 stays
// although the address says 2.
test('a screen begins anew with other parameters, unless it is made to go on', () => {
  function First(params: object) {
    const [first] = useState(() => JSON.stringify(params))
    return <Text>{first}</Text>
  }
  const schema = z.object({ id: z.string() })
  renderRouter(
    {
      _layout: () => <Stack />,
      'modals/ride': routeScreen(defineRoute('Ride', '/modals/ride', schema), First),
      'modals/list': routeScreen(
        defineRoute('List', '/modals/list', schema, { goesOn: true }),
        First,
      ),
    },
    { initialUrl: '/modals/ride?id=1' },
  )
  act(() => router.navigate('/modals/ride?id=2'))
  expect(screen.getByText('{"id":"2"}')).toBeTruthy()
  act(() => router.replace('/modals/list?id=1'))
  act(() => router.navigate('/modals/list?id=2'))
  expect(screen.getByText('{"id":"1"}')).toBeTruthy()
})

// The four readings are: just opened, covered, uncovered by going back, and replaced. In the last
// one the screen is gone, and the clean-up of the hook's effect has set its answer to false.
test('a late answer finds its screen open only while no other covers it', () => {
  let isOpen = () => false
  function Asking() {
    const ask = useIsOpen()
    useEffect(() => {
      isOpen = ask
    }, [ask])
    return null
  }
  renderRouter(
    {
      _layout: () => <Stack />,
      'trips/index': routeScreen(defineRoute('Asking', '/trips'), Asking),
      'modals/cover': () => null,
    },
    { initialUrl: '/trips' },
  )
  const states = [isOpen()]
  act(() => router.push('/modals/cover'))
  states.push(isOpen())
  act(() => router.back())
  states.push(isOpen())
  act(() => router.replace('/modals/cover'))
  expect([...states, isOpen()]).toEqual([true, false, true, false])
})

// The lead is handed over while the screen is covered, so it has to wait. Going back brings the
// screen to the front and runs it once; dismissing to the index removes the screen, and the
// waiting lead with it.
test.each([
  ['once it is in front again', () => router.back(), 1],
  ['nobody who has left it', () => router.dismissTo('/'), 0],
])('a screen that is done under another leads on %s', (_case, go, times) => {
  let end = (_lead: () => void) => undefined as void
  function Ending() {
    const leadOn = useLeadOn()
    useEffect(() => {
      end = leadOn
    }, [leadOn])
    return null
  }
  renderRouter(
    {
      _layout: () => <Stack />,
      index: () => null,
      'trips/index': routeScreen(defineRoute('Ending', '/trips'), Ending),
      'modals/cover': () => null,
    },
    { initialUrl: '/' },
  )
  act(() => router.push('/trips'))
  act(() => router.push('/modals/cover'))
  const lead = jest.fn()
  act(() => end(lead))
  expect(lead).not.toHaveBeenCalled()
  act(go)
  expect(lead).toHaveBeenCalledTimes(times)
})

// Leads are kept by route key outside the component, so they outlast the screen that set them.
test('an order that is done leads on whenever a browser returns to it, and a new one doesn’t', () => {
  let end = (_lead: () => void) => undefined as void
  let root: ReturnType<typeof useNavigationContainerRef> | undefined
  function Ordering() {
    const leadOn = useLeadOnFromOrder()
    useEffect(() => {
      end = leadOn
    }, [leadOn])
    return null
  }
  function Pages() {
    useRouterReadiness()
    const container = useNavigationContainerRef()
    useEffect(() => {
      root = container
    }, [container])
    return <Stack />
  }
  const app = renderRouter(
    {
      _layout: Pages,
      index: () => null,
      'trips/index': routeScreen(defineRoute('Order', '/trips'), Ordering),
    },
    { initialUrl: '/' },
  )
  act(() => router.push('/trips'))
  // Taken while the order is in front, so this state holds the key under which the lead is about
  // to be stored.
  const entry = root!.getRootState()
  const lead = jest.fn(() => router.dismissTo('/'))
  act(() => end(lead))
  expect(lead).toHaveBeenCalledTimes(1)
  // Resetting to the saved state acts as the browser's return: the same key comes back, its lead
  // is found and runs again, for the second and then the third time.
  for (const times of [2, 3]) {
    act(() => root!.resetRoot(entry))
    expect(lead).toHaveBeenCalledTimes(times)
    expect(app.getPathname()).toBe('/')
  }
  // A push makes a route with a new key, for which no lead is stored, so the order stays open.
  act(() => router.push('/trips'))
  expect(app.getPathname()).toBe('/trips')
})

test('a screen opens only where the organisation offers it', () => {
  expect(open('/trips/report').getByText('home')).toBeTruthy()
  // The flag is read once as a screen mounts, so the change needs the second `open` to show.
  jest.spyOn(AuthenticatorHelper, 'hasFeatureFlag').mockReturnValue(true)
  expect(open('/trips/report').getByText('{}')).toBeTruthy()
})

test('a screen that can’t be drawn leaves the app alone, and can be tried again', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  isBroken = true
  const retry = open('/trips/fragile').getByText('Retry')
  // Mended before the press, as the retry draws the same component again and would otherwise fail
  // once more.
  isBroken = false
  fireEvent.press(retry)
  expect(screen.getByText('whole')).toBeTruthy()
})
