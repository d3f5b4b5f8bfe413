import { DeepLinkHelper } from './DeepLinkHelper'
import { LegacyDeepLinkType, type LegacyDeepLink } from './legacyLinks'

const { Login, Estimate, Auth } = LegacyDeepLinkType
const wrap = (link: string, beside = '') =>
  `https://open.example/app?utm=x&link=${encodeURIComponent(link)}${beside}`

const findLink = (address: string) => {
  const link = DeepLinkHelper.parseIntentUrl(address)
  return link ? DeepLinkHelper.parseUrl(link) : null
}

const settle = () => new Promise((resolve) => setTimeout(resolve, 5))

/** Takes what a test has left waiting. */
afterEach(async () => {
  const remove = DeepLinkHelper.addHandler(async () => true)
  await settle()
  remove()
})

const login = { type: Login, params: { id: 'o1', name: 'A&B 100%', apiHost: 'https://a.example' } }
const loginLink = `${Login}?${new URLSearchParams(login.params)}`

test.each([
  ['plain', loginLink],
  ['wrapped', wrap(loginLink)],
  ['encoded twice', wrap(encodeURIComponent(loginLink))],
  ['with values beside it', wrap(`${Login}?id=o1`, '&name=A%26B+100%25&apiHost=https://a.example')],
])('a link is found %s, and its values arrive whole', (_case, address) => {
  expect(findLink(address)).toEqual(login)
})

test('a value beside a wrapped link can smuggle in no other', () => {
  const address = wrap(
    `${Auth}?apiHost=https://a.example`,
    '&token=x%26apiHost%3Dhttps://b.example',
  )
  expect(findLink(address)?.params).toEqual({
    apiHost: 'https://a.example',
    token: 'x&apiHost=https://b.example',
  })
})

test('an estimate keeps the numbers that are numbers', () => {
  const address = wrap(
    `${Estimate}?riderId=r1&requestedPickupLatitude=north&requestedPickupTs=`,
    '&numRiders=2&requestedDropoffLatitude=45.5&riderId=r2&other=1',
  )
  expect(findLink(address)?.params).toEqual({
    riderId: 'r1',
    numRiders: 2,
    requestedDropoffLatitude: 45.5,
  })
})

test.each([
  `${Login}?id=o1&name=A`,
  `${Login}/?${new URLSearchParams(login.params)}`,
  Login,
  '/settings?link=',
  'ferrow://trips?link=%E0%A4',
  '/(map)/poi?latitude=1&longitude=2',
])('%s opens as it came', (address) => {
  expect(DeepLinkHelper.processNativeIntent(address)).toBeNull()
  expect(DeepLinkHelper.getPending()).toBeNull()
})

test('a link waits for the first handler that takes it; a newer one takes its place', async () => {
  expect(DeepLinkHelper.processNativeIntent(loginLink)).toBe('/select-organization')
  expect(DeepLinkHelper.processNativeIntent(`${Estimate}?numRiders=1`)).toBe('/(map)/plan-trip')

  const taken: LegacyDeepLink[] = []
  const removers = [
    DeepLinkHelper.addHandler(() => Promise.reject(new Error('broken'))),
    DeepLinkHelper.addHandler(async () => false),
  ]
  expect(DeepLinkHelper.getPending()).toEqual({ type: Estimate, params: { numRiders: 1 } })
  removers.push(DeepLinkHelper.addHandler(async (link) => taken.push(link) > 0))
  await settle()
  expect(taken).toEqual([{ type: Estimate, params: { numRiders: 1 } }])
  expect(DeepLinkHelper.getPending()).toBeNull()

  removers.forEach((remove) => remove())
  DeepLinkHelper.processUrl(loginLink)
  await settle()
  expect(taken).toHaveLength(1)
})

test('the router opens the first route of a link before a handler leads on from there', async () => {
  const moves: string[] = []
  const remove = DeepLinkHelper.addHandler(async ({ type }) => moves.push(type) > 0)
  moves.push((await DeepLinkHelper.processNativeIntent(`${Estimate}?numRiders=1`))!)
  await settle()
  expect(moves).toEqual(['/(map)/plan-trip', Estimate])
  remove()
})
