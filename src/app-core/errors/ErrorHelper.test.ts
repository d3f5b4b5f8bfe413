import { ErrorHelper } from './ErrorHelper'

const answering = (response: object) => ({ response })
const failed = (message: string, response?: object) =>
  Object.assign(new Error(message), { response })

const httpFailure = (message: string, response?: object) =>
  Object.assign(failed(message, response), { isHttpClientError: true })

const unknown = 'There was an unexpected error, please try again in a few seconds.'

test.each([
  ['a text', '  No driver nearby ', 'No driver nearby'],
  ['a blank text', '  ', unknown],
  ['an error', failed('Broken'), 'Broken'],
  [
    'an error without words, whatever came with it',
    failed('', { data: { message: 'x' } }),
    unknown,
  ],
  ['a record', { message: ' Full ', response: { data: { message: 'x' } } }, 'Full'],
  ['an answer', answering({ data: { message: ' ' }, body: { message: 'Closed' } }), 'Closed'],
  ['an answer in plain text', answering({ data: 'Bad gateway' }), unknown],
  [
    'a call without an answer',
    httpFailure('timeout of 30000ms exceeded'),
    'No connection. Check that you are connected to the internet and try again.',
  ],
  [
    'a refusal in the words of the HTTP library',
    httpFailure('Request failed with status code 502', { status: 502, data: 'Bad gateway' }),
    unknown,
  ],
  ['a refusal', httpFailure('Closed', { data: { message: 'Closed' } }), 'Closed'],
  ['nothing', undefined, unknown],
])('%s has a message to show', (_case, thrown, message) => {
  expect(ErrorHelper.getMessage(thrown)).toBe(message)
})

test.each([
  [failed('x', { data: { name: 'PaymentMethodError' } }), 'PaymentMethodError'],
  [answering({ data: { name: '  ' } }), undefined],
  [answering({ data: null }), undefined],
  [failed('Network Error'), undefined],
])('a refusal has the name that the platform gave it', (thrown, name) => {
  expect(ErrorHelper.getNetworkErrorName(thrown)).toBe(name)
})
