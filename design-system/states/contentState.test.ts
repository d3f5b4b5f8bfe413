import { contentStateOf } from './contentState'

const error = new Error('no answer')

test.each([
  ['loading', { data: undefined, error: null }],
  ['failed', { data: undefined, error }],
  ['failed', { data: undefined, error: null, isPaused: true }],
  ['failed', { data: undefined, error: null, isFetchedAfterMount: true }],
  ['loading', { data: undefined, error: null, isFetchedAfterMount: true, isSuccess: true }],
  ['empty', { data: [], error: null }],
  ['filled', { data: ['trip'], error: null }],
  ['filled', { data: ['seen before a failed refresh'], error }],
])('%s: %j', (state, query) => {
  expect(contentStateOf<string[]>(query)).toBe(state)
})
