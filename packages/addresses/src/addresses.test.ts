import { setUpTestServer } from '@quillon/http-client-utils/testing/testServer'

import type { AddressCountry } from './AddressCountry'
import {
  AddressFormatter,
  AddressMetadataEnricher,
  AddressValidator,
  CountryLoader,
  isAddressObject,
} from './index'
import { TemplateHelper } from './TemplateHelper'

const japan = {
  name: 'Japan',
  code: 'JP',
  labels: { postalCode: 'Postal code', zone: 'Prefecture' },
  formatting: { edit: '{country}_{zip}_{province}{planet}_', show: '{country}_〒{zip}_{city}' },
  zones: [{ name: 'Hokkaidō', code: 'JP-01' }],
} as unknown as AddressCountry

const home = { country: 'JP', province: 'JP-01', city: 'Sapporo', zip: '060-0001', address1: '1-2' }

const server = setUpTestServer()

describe('a template line', () => {
  test.each([
    ['{city} {province} {zip}', home, 'Sapporo Hokkaidō 060-0001'],
    ['{city} {province} {zip}', { ...home, province: 'x' }, 'Sapporo 060-0001'],
    ['{address1} {address2}', home, '1-2'],
    ['{city} {phone} {company} {zip}', home, 'Sapporo  060-0001'],
    ['{country}', home, 'Japan'],
    ['{country}, {phone}', { ...home, country: '' }, ''],
    ['Japan', home, ''],
    ['{city} {zip}', { city: '{zip} $&', zip: '1' }, '{zip} $& 1'],
    ['{constructor} {city}', home, 'Sapporo'],
  ])('%s', (line, address, expected) => {
    expect(TemplateHelper.templateLine(japan, line, address)).toBe(expected)
  })
})

describe('AddressFormatter', () => {
  test('writes addresses and orders forms as the country does', async () => {
    server.answer = () => ({ body: { data: { country: japan } } })
    const formatter = new AddressFormatter(server.host, 'en-US')
    expect(await formatter.format(home)).toEqual(['Japan', '〒060-0001', 'Sapporo'])
    expect(await formatter.getOrderedFields('JP')).toEqual([
      ['country'],
      ['zip'],
      ['province', undefined],
      [],
    ])
    expect(formatter.createLabelTable(japan)).toMatchObject({ province: 'Prefecture' })

    const [request, ...more] = server.requests
    expect(more).toEqual([])
    expect(request).toMatchObject({ method: 'POST', url: '/v1/countries/graphql' })
    expect(request?.headers.authorization).toBeUndefined()
    expect(JSON.parse(request?.body ?? '')).toMatchObject({
      operationName: 'country',
      variables: { countryCode: 'JP', locale: 'EN_US' },
    })
  })

  test('a country that the service does not know has the usual form', async () => {
    server.answer = () => ({ body: { data: { country: null } } })
    const formatter = new AddressFormatter(server.host, 'fr')
    expect(await formatter.getOrderedFields('XX')).toHaveLength(7)
    expect(await formatter.format({ country: 'XX', city: 'Nowhere' })).toEqual([
      '',
      '',
      '',
      'Nowhere',
      'XX',
      '',
    ])
  })

  test('the list of countries serves the formatters that come later', async () => {
    server.answer = () => ({ body: { data: { countries: [japan] } } })
    await new AddressFormatter(server.host, 'de').getCountries()
    expect(await new AddressFormatter(server.host, 'de').getCountry('JP')).toEqual(japan)
    expect(server.requests).toHaveLength(1)
  })
})

test('an answer without data is a failure and is not kept', async () => {
  const loader = new CountryLoader(server.host)
  server.answer = () => ({
    body: { data: null, errors: [{ message: 'Bad locale' }, { message: 'Sorry' }] },
  })
  await expect(loader.loadCountries('xx')).rejects.toThrow('Bad locale; Sorry')
  server.answer = () => ({ body: { data: { countries: [] } } })
  expect(await loader.loadCountries('xx')).toEqual([])
})

test.each([
  [home, true, true],
  [{ address: home }, true, true],
  [{ ...home, zip: ' ' }, true, false],
  [{ country: '' }, true, false],
  [{ address: {}, country: 'JP' }, false, false],
  [[home], false, false],
  ['JP', false, false],
  [null, false, false],
])('%j is an address: %s, and complete: %s', (value, isAddress, isComplete) => {
  expect(isAddressObject(value)).toBe(isAddress)
  expect(AddressValidator.hasMinimumRequiredFields(value)).toBe(isComplete)
})

describe('AddressMetadataEnricher', () => {
  const enrich = (value: unknown, geocode: object | Error) =>
    AddressMetadataEnricher.enrichMetadataWithGeocodedAddresses(
      { home: value, other: 1 },
      ['home', 'missing'],
      async (text) => {
        expect(text).toBe('1-2, Sapporo, JP-01, 060-0001, JP')
        if (geocode instanceof Error) throw geocode
        return geocode
      },
    )
  const location = [43, 141]
  const point = { type: 'Point', coordinates: [141, 43] }
  const placed = { address: home, location: { coordinates: [0, 0] } }

  test.each([
    ['a bare address', home, { location }, { address: home, location: point }],
    [
      'a record with one',
      { address: home, id: 1 },
      { location },
      { address: home, id: 1, location: point },
    ],
    ['one that has a place', placed, { location }, placed],
    ['a partial match', home, { location, partialMatch: true }, home],
    ['an imprecise place', home, { location, locationType: 'APPROXIMATE' }, home],
    ['no place', home, {}, home],
    ['a failure', home, new Error('offline'), home],
  ])('%s', async (_, value, answer, expected) => {
    expect(await enrich(value, answer)).toEqual({ home: expected, other: 1 })
  })
})
