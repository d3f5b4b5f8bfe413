import { HostStoreClass } from './HostStore'
import { isHostTrusted, isKeptHost, validateHost } from './hostTrust'
import { Constants } from '../configuration/Constants'

test.each([
  ['https://ca.api.ferrow.example', true],
  ['https://ferrow.example.evil.com', false],
  ['https://evil.com/api.ferrow.example', false],
  ['https://evilferrow.example', false],
  ['http://ca.api.ferrow.example', false],
  ['http://hills.localhost:4000', true],
  ['api.ferrow.example', false],
  ['https://ca.api.ferrow.example\\@evil.com', false],
  ['https://evil.com@ca.api.ferrow.example', false],
])('%s is trusted: %s', (host, isTrusted) => {
  expect(isHostTrusted(host, ['.ferrow.example', '.localhost'])).toBe(isTrusted)
})

test('an untrusted host is neither stored nor restored, a trusted one in lower case and once', () => {
  const store = new HostStoreClass()
  store.setHost('HTTP://Hills.localhost:4000')
  store.setHost('http://hills.localhost:4000/')
  expect(store).toMatchObject({
    host: 'http://hills.localhost:4000',
    possibleHosts: ['http://hills.localhost:4000'],
  })
  expect(isKeptHost(store.host)).toBe(true)
  expect(isKeptHost('https://evil.com')).toBe(false)
  expect(isKeptHost('http://hills.localhost\\@evil.com')).toBe(false)
  store.setHost('https://evil.com/.localhost')
  expect(store.host).toBe(Constants.API_HOST)
  expect(validateHost(Constants.API_HOST)).toBe(Constants.API_HOST)
})
