/*
 * Runs sample exchanges through a checker built once from `OpenSpec` and compares the lines it
 * returns. The cases spread `listing` and `adding` and change one part, so a line can be traced to
 * that change. An empty list means that the exchange fits, while undefined means that no described
 * operation matches its address.
 */
import { buildConformanceCheck, type Exchange } from './conformance'
import { OpenSpec } from './platform/OpenSpec'

const { checkExchange, checkRecord } = buildConformanceCheck(OpenSpec)

const id = '8f7a1c52-9f0e-4a53-9d6c-1f2f0b7f3f10'

const place = {
  id,
  createdAt: 1767225600,
  updatedAt: 1767225600,
  address: '1 Main Street',
  location: { type: 'Point', coordinates: [-74.2, 45.36] },
  type: 'home',
  name: null,
}
const page = (...data: unknown[]) => ({ total: data.length, limit: 10, skip: 0, data })

/**
 * With a host here and without one in `adding`: only the path and query are compared.
 */
const listing: Exchange = {
  method: 'GET',
  address: `http://localhost:4000/v1/favoriteLocations?limit=10&userId=${id}`,
  status: 200,
  answer: page(place),
}
const { address, location, type } = place
const adding: Exchange = {
  method: 'POST',
  address: '/v1/favoriteLocations',
  body: { address, location, type },
  status: 201,
  answer: place,
}

// The refusal passes with an empty body because address and body are checked only below status
// 400.
test.each<[string, Exchange]>([
  ['a list', listing],
  ['a new record', adding],
  ['a refusal', { ...adding, body: {}, status: 400, answer: { name: 'ValidationError' } }],
  ['an answer without a body', { method: 'DELETE', address: `/v1/groups/${id}`, status: 204 }],
  [
    'a list in the address as the clients write it',
    {
      method: 'GET',
      address: `/v1/duties?fleetId[]=${id}&fleetId%5B%5D=${id}&ids[]=a,b`,
      status: 200,
      answer: page(),
    },
  ],
])('%s as described raises nothing', (_what, exchange) => {
  expect(checkExchange(exchange)).toEqual([])
})

/**
 * Renamed because `location` is already taken in this scope.
 */
const { location: _location, ...withoutLocation } = place

// Both records lack `location`, yet one line is expected: list indexes become `[]` and equal lines
// are merged. A misspelled field gives two lines, one for the missing name and one for the
// unknown. Status 200 gets no fallback to the default answer, which serves only from 400 up.
test.each<[Exchange, string[]]>([
  [
    { ...listing, answer: page(withoutLocation, withoutLocation) },
    ['LIST-favorite-locations answer: data[].location is missing'],
  ],
  [
    { ...listing, answer: { ...page({ ...place, colour: 'red' }), pages: 1 } },
    [
      'LIST-favorite-locations answer: pages is unknown',
      'LIST-favorite-locations answer: data[].colour is unknown',
    ],
  ],
  [
    { ...adding, answer: { ...place, createdAt: '2026', location: { ...location, type: 'Line' } } },
    [
      'POST-favorite-location answer: createdAt must be number',
      'POST-favorite-location answer: location.type must be one of Point, not Line',
    ],
  ],
  [
    { ...adding, body: { adress: address, location, type } },
    [
      'POST-favorite-location body: address is missing',
      'POST-favorite-location body: adress is unknown',
    ],
  ],
  [
    { ...listing, address: '/v1/favoriteLocations?limit=51&user=1' },
    [
      'LIST-favorite-locations address: user is unknown',
      'LIST-favorite-locations address: limit must be <= 50',
    ],
  ],
  [{ ...adding, status: 200 }, ['POST-favorite-location answer: the status is 200, not 201']],
])('a departure is told in one line %#', (exchange, lines) => {
  // The order of the lines counts too: address, then body, then answer.
  expect(checkExchange(exchange)).toEqual(lines)
})

test('a spelled-out path is not taken for an id', () => {
  // `walletTransactions` looks like a word, so a template with a uuid in that place is dropped and
  // nothing is found.
  const transactions = '/v1/paymentMethods/walletTransactions'
  expect(checkExchange({ method: 'GET', address: transactions, status: 200 })).toBeUndefined()
  const exchange = { method: 'GET', address: '/v1/duties/import', status: 200, answer: {} }
  expect(checkExchange(exchange)).toEqual([
    'GET-duty-import-details answer: columns is missing',
    'GET-duty-import-details answer: customFields is missing',
  ])
})

test('a record stands for answers whose address is not described', () => {
  expect(checkExchange({ method: 'GET', address: '/v1/zones', status: 200 })).toBeUndefined()
  // Only the `balance` line is looked for, so other lines may stand beside it. Joining them lets
  // the last check search the text of all lines at once.
  const unread = { walletAutoTopUp: null, balance: '12' }
  expect(checkRecord('PaymentMethod', unread)).toContain('PaymentMethod: balance must be number')
  expect(checkRecord('PaymentMethod', unread).join()).not.toContain('walletAutoTopUp')
})
